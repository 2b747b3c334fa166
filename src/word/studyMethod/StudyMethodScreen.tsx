import { StyleSheet, View } from "react-native";
import { useQuery } from "@/kit/useQuery";
import { Homepage } from "@/data/Homepage";
import type { StudyMethodPicture } from "@/data/Homepage";
import { HtmlView } from "@/platform/html";
import { HeaderBack } from "@/widgets/headers/HeaderBack";
import { ReadFailed } from "@/widgets/ReadFailed";
import { ScrollView } from "@/widgets/scrolling";
import { constant } from "@/widgets/theme";

/** How to study words, told in pictures. */
export function StudyMethodScreen() {
  const pictures = useQuery(Homepage.getStudyMethod);

  return (
    <View style={styles.page}>
      <HeaderBack themeColor={constant.THEME_COLOR} />
      <ReadFailed of={pictures} />
      {pictures.data && (
        <ScrollView showsVerticalScrollIndicator={false}>
          <HtmlView html={pictures.data.map(pictureElement).join("")} css={fullWidth} />
        </ScrollView>
      )}
    </View>
  );
}

const fullWidth = `
body { padding: 0; }
img { display: block; width: 100%; height: auto; }
`;

/** The given size keeps the picture's place free until it is loaded. */
const pictureElement = ({ image_url, image_width, image_height }: StudyMethodPicture) => {
  const address = image_url.replaceAll("&", "&amp;").replaceAll('"', "&quot;");
  return `<img alt="" src="${address}" width="${image_width}" height="${image_height}">`;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.WHITE },
});
