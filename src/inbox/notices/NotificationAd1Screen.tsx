import { useState } from "react";
import { useParams } from "@/kit/useParams";
import { openAddress } from "@/platform/addresses";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Press } from "@/widgets/Press";
import { AdPage } from "./AdPage";

/** An event told in one picture, as wide as the screen and however high. */
export function NotificationAd1Screen() {
  const { linkURL, imgURL } = useParams<"NotificationAd1">();
  const { translations } = useTranslate();
  // Square until the picture is there: without a size, it would never load.
  const [aspectRatio, setAspectRatio] = useState(1);

  return (
    <AdPage>
      <Press
        accessibilityLabel={translations["Notification.Screen.Strong"]}
        onPress={() => void openAddress(linkURL)}
      >
        <RemoteImage
          uri={imgURL}
          resizeMode="stretch"
          style={{ width: "100%", aspectRatio }}
          onLoad={(width, height) => setAspectRatio(width / height)}
        />
      </Press>
    </AdPage>
  );
}
