import { useState } from "react";
import type { ReactElement, ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import arrowLeft from "@/assets/screen/ExamArea/arrow_left.png";
import arrowRight from "@/assets/screen/ExamArea/arrow_right.png";
import type { ExamPassage } from "@/data/client/examQuestions";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { HtmlView } from "@/platform/html";
import { controlLabels } from "@/shared/voice/controlLabels";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { Slides } from "@/widgets/Slides";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { useOriginalText } from "../../useOriginalText";
import { usePageRoom } from "../../usePageRoom";
import { QuestionPicture } from "../QuestionPicture";
import { filledPassages } from "./filledPassages";

type Props = {
  passages?: ExamPassage[];
  title?: ReactNode;
  drawPage?: (passage: ExamPassage, place: number) => ReactElement;
};

/** Texts and pictures in a box of their own, one at a time. */
export function Passages({ passages = [], title, drawPage = drawPassage }: Props) {
  const [page, setPage] = useState(0);
  const pages = filledPassages(passages);
  const height = Math.min(360, usePageRoom() * 0.6) - 12;

  return (
    <View style={styles.passages}>
      <View style={styles.head}>
        {title}
        {pages.length > 1 && (
          <PageBar page={page} count={pages.length} onTurn={setPage} />
        )}
      </View>
      <View style={styles.box}>
        <Slides place={page} onMove={setPage}>
          {pages.map((passage, place) => (
            <View key={place} style={{ height }}>
              {drawPage(passage, place)}
            </View>
          ))}
        </Slides>
      </View>
    </View>
  );
}

const drawPassage = ({ article, image_url }: ExamPassage) =>
  article ? (
    <PassageText html={article} />
  ) : (
    <QuestionPicture uri={image_url} style={styles.picture} />
  );

type PageBarProps = { page: number; count: number; onTurn: (page: number) => void };

function PageBar({ page, count, onTurn }: PageBarProps) {
  const { langKey } = useTranslate();
  const labels = controlLabels[langKey];

  return (
    <View style={styles.bar}>
      <Press
        accessibilityLabel={labels.previous}
        disabled={page === 0}
        style={[styles.arrow, page === 0 && styles.off]}
        onPress={() => onTurn(page - 1)}
      >
        <Image source={arrowLeft} />
      </Press>
      <Text style={styles.count}>{`${page + 1} / ${count}`}</Text>
      <Press
        accessibilityLabel={labels.next}
        disabled={page === count - 1}
        style={[styles.arrow, page === count - 1 && styles.off]}
        onPress={() => onTurn(page + 1)}
      >
        <Image source={arrowRight} />
      </Press>
    </View>
  );
}

function PassageText({ html }: { html: string }) {
  const look = useOriginalText();

  return (
    <ScrollView nestedScrollEnabled>
      {/* Lets touches through: a web view would keep the swipes to itself. */}
      <View style={styles.text}>
        <HtmlView html={html} {...look} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  passages: { paddingHorizontal: 20 },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  bar: { flexDirection: "row", alignItems: "center", marginLeft: "auto" },
  arrow: { alignItems: "center", justifyContent: "center", width: 44, height: 44 },
  off: { opacity: 0.3 },
  count: { fontSize: 19, color: constant.LAYER_ONE_BLUE },
  box: {
    padding: 5,
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: constant.LAYER_THREE_BLUE,
  },
  picture: { flex: 1 },
  text: { paddingHorizontal: 8, pointerEvents: "none" },
});
