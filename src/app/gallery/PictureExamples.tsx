import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import imageAssets from "@/widgets/imageAssets";
import { ImageViewer } from "@/widgets/pictures/ImageViewer";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Text } from "@/widgets/Text";
import { Colors, colors } from "@/widgets/theme";
import { samplePicture, samplePictures } from "./samples";
import { Example, Section } from "./Section";

const fits = ["contain", "cover", "stretch", "center"] as const;

export function PictureExamples() {
  const [size, setSize] = useState("");
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Section title="Pictures from the web">
        {fits.map((fit) => (
          <Example key={fit} name={fit}>
            <RemoteImage uri={samplePicture} resizeMode={fit} style={styles.picture} />
          </Example>
        ))}
        <Example name={`first of two ${size}`}>
          <RemoteImage
            uri={samplePictures.join("|")}
            style={styles.picture}
            accessibilityLabel="封面"
            onLoad={(width, height) => setSize(`${width} × ${height}`)}
          />
        </Example>
        <Example name="no address">
          <RemoteImage uri="" style={styles.picture} />
        </Example>
        <NeumorphismButton
          text="放大圖片"
          width={120}
          height={44}
          borderRadius={22}
          onPress={() => setIsOpen(true)}
        />
        <ImageViewer
          isOpen={isOpen}
          images={samplePictures}
          startIndex={1}
          onClose={() => setIsOpen(false)}
        />
      </Section>
      <Section title="Pictures of the app">
        {picturesIn(imageAssets).map(([name, picture], index) => (
          <View key={index} style={styles.asset}>
            <View style={styles.own}>
              <Image source={picture} resizeMode="contain" style={styles.fitted} />
            </View>
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </Section>
    </>
  );
}

type Index = { [name: string]: number | Index };

function picturesIn(index: Index): [string, number][] {
  return Object.entries(index).flatMap(([name, entry]) =>
    isIndex(entry) ? picturesIn(entry) : [[name, entry] as [string, number]],
  );
}

/** The browser's bundle gives a picture as a record with its address. */
const isIndex = (entry: number | Index): entry is Index =>
  typeof entry === "object" && !("uri" in entry);

const styles = StyleSheet.create({
  picture: { width: 72, height: 72, backgroundColor: Colors.neomorph.dark },
  asset: { width: 72, alignItems: "center", gap: 4 },
  own: {
    width: 72,
    height: 72,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "#C9D3DC",
  },
  fitted: { maxWidth: "100%", maxHeight: "100%" },
  name: { fontSize: 8, color: colors.gray01 },
});
