import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { ContentBook } from "@/data/Book";
import { ItemsIsLike } from "@/shared/hearts/ItemsIsLike";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { useAdHandler } from "@/widgets/hooks/useAdHandler";
import { ImageViewer } from "@/widgets/pictures/ImageViewer";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Press } from "@/widgets/Press";
import { Slides } from "@/widgets/Slides";
import { SlideTrack } from "@/widgets/SlideTrack";
import { Colors } from "@/widgets/theme";

type Props = { book: Pick<ContentBook, "code" | "slogan" | "image_url"> };

/** The pictures of a book, which a press enlarges, and the heart for all that the book has. */
export function ShopSwiper({ book }: Props) {
  const { checkNetConnection } = useAdHandler();
  const [place, setPlace] = useState(0);
  const [visible, setVisible] = useState(false);
  const size = useRoomAcross() * 0.9 * 0.71;
  const images = (book.image_url ?? "").split("|");

  return (
    <View style={[styles.box, { width: size, height: size + 20 }]}>
      <Slides place={place} onMove={setPlace}>
        {images.map((address, index) => (
          <Press
            key={index}
            accessibilityLabel={`${book.slogan} ${index + 1}`}
            onPress={() => void checkNetConnection(() => setVisible(true))}
          >
            <RemoteImage
              isSlide
              uri={address}
              resizeMode="contain"
              style={{ width: size, height: size }}
            />
          </Press>
        ))}
      </Slides>
      <View style={styles.track}>
        <SlideTrack
          place={place}
          count={images.length}
          width={36}
          color={Colors.kivTheme}
          trackColor="#DDDDDD"
        />
      </View>
      <View style={styles.heart}>
        <ItemsIsLike code={book.code} component="shopScreen" />
      </View>
      <ImageViewer
        isOpen={visible}
        images={images}
        startIndex={place}
        onClose={() => setVisible(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 29 },
  track: { marginTop: 10 },
  heart: { position: "absolute", right: 6, bottom: 26 },
});
