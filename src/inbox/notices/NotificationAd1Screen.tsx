import { useState } from "react";
import { useParams } from "@/kit/useParams";
import { openAddress } from "@/platform/addresses";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Press } from "@/widgets/Press";
import { AdPage } from "./AdPage";

/** An event told in one picture, as wide as the screen and however high. */
export function NotificationAd1Screen() {
  const { linkURL, imgURL } = useParams<"NotificationAd1">();
  const { translations } = useTranslate();
  const width = useRoomAcross();
  // Square until the picture is there: without a size, it would never load.
  const [height, setHeight] = useState(width);

  return (
    <AdPage>
      <Press
        accessibilityLabel={translations["Notification.Screen.Strong"]}
        onPress={() => void openAddress(linkURL)}
      >
        <RemoteImage
          uri={imgURL}
          resizeMode="stretch"
          style={{ width, height }}
          onLoad={(ownWidth, ownHeight) => setHeight((ownHeight * width) / ownWidth)}
        />
      </Press>
    </AdPage>
  );
}
