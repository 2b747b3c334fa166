import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import { actions as voice } from "@/shared/voice/state";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import imageAssets from "@/widgets/imageAssets";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Press } from "@/widgets/Press";
import { Slides } from "@/widgets/Slides";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, constant } from "@/widgets/theme";
import { SamplesButton } from "../samples/SamplesButton";
import { clipsOf } from "../samples/useSamples";
import type { ShownBook } from "./newArrivals";

/** New audio books, one at a time, each with its sample clips. */
export function WhatsNew({ books }: { books: ShownBook[] }) {
  const coverSize = useRoomAcross() / 7.5;
  const dispatch = useAppDispatch();
  const [place, setPlace] = useState(0);

  const move = (next: number) => {
    dispatch(voice.stopSound());
    setPlace(next);
  };

  return (
    <Surface style={[styles.card, { height: coverSize + 6 }]}>
      {books.length > 0 ? (
        <Slides place={place} onMove={move}>
          {books.map((book) => (
            <PlayerItem key={book.code} book={book} coverSize={coverSize} />
          ))}
        </Slides>
      ) : (
        <Text style={[styles.title, styles.loading]}>讀取中...</Text>
      )}
    </Surface>
  );
}

function PlayerItem({ book, coverSize }: { book: ShownBook; coverSize: number }) {
  const { code, title, slogan, voice_img_url, voice_url } = book;

  return (
    <View style={styles.item}>
      <Press
        accessibilityLabel={slogan ?? code}
        style={styles.book}
        onPress={() => goTo("ShopGuide", { bookCode: code })}
      >
        <RemoteImage
          uri={voice_img_url}
          resizeMode="stretch"
          style={{ width: coverSize, height: coverSize, borderRadius: 4 }}
        />
        <View style={styles.text}>
          {title ? (
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          ) : null}
          <Text numberOfLines={1} style={styles.slogan}>
            {slogan}
          </Text>
        </View>
      </Press>
      <SamplesButton clips={clipsOf(voice_url)} size={36} />
      <Image source={imageAssets.common.chevron.showMore} style={styles.arrow} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: "center", borderRadius: 6 },
  loading: { paddingHorizontal: 16 },
  item: { flexDirection: "row", alignItems: "center", paddingHorizontal: 3 },
  book: { flex: 1, flexDirection: "row", alignItems: "center", gap: 10 },
  text: { flex: 1, gap: 4 },
  title: { fontSize: 12, color: Colors.darkText },
  slogan: { fontSize: 13, color: constant.LAYER_ONE_GRAY },
  arrow: { width: 13, height: 13, marginHorizontal: 7 },
});
