import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { ReactNode } from "react";
import linkedNodes from "@/assets/screen/Exam/linked_nodes.png";
import { usePage } from "@/kit/page";
import { useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { isArrayWithValue } from "@/widgets/isArrayWithValue";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, constant } from "@/widgets/theme";
import { LongModal } from "../../LongModal";
import { AnalysisRadarChart } from "./AnalysisRadarChart";
import { AnalysisSectionList } from "./AnalysisSectionList";
import { numberInRange } from "./bubblePlace";

/** What an exam says of the learner, on up to three pages. */
export function ExamResultModal() {
  const { goBack } = usePage();
  const { translations } = useTranslate();
  const { questionAnalysis, contentAnalysis, capabilityAnalysis } = useAppSelector(
    (state) => state.examArea.analysis,
  );
  const [currentPage, setCurrentPage] = useState(0);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });

  const pages: [title: string, content: ReactNode][] = [];
  if (isArrayWithValue(questionAnalysis)) {
    const list = <AnalysisSectionList data={questionAnalysis} />;
    pages.push([translations["Exam.Reuslt.Analysis.Question"], list]);
  }
  if (isArrayWithValue(contentAnalysis)) {
    const list = <AnalysisSectionList data={contentAnalysis} />;
    pages.push([translations["Exam.Reuslt.Analysis.Content"], list]);
  }
  if (isArrayWithValue(capabilityAnalysis)) {
    const side = Math.max(Math.min(width - 30, height - 60), 0);
    const chart = (
      <View style={styles.chart}>
        <AnalysisRadarChart data={capabilityAnalysis} width={side} />
      </View>
    );
    pages.push([translations["Exam.Reuslt.Analysis.Capability"], chart]);
  }

  return (
    <LongModal>
      <Image source={linkedNodes} resizeMode="contain" style={styles.picture} />
      <View
        style={styles.pages}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      >
        <ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            const page = Math.floor(nativeEvent.contentOffset.x / width + 0.5);
            setCurrentPage(numberInRange(page, pages.length - 1, 0));
          }}
        >
          {width > 0 &&
            pages.map(([title, content]) => (
              <View key={title} style={[styles.page, { width, height }]}>
                <Text accessibilityRole="header" style={styles.title}>
                  {title}
                </Text>
                {content}
              </View>
            ))}
        </ScrollView>
      </View>
      <View style={styles.dots}>
        {pages.map(([title], page) => (
          <View
            key={title}
            style={[styles.dot, page === currentPage && styles.current]}
          />
        ))}
      </View>
      <Press style={styles.close} onPress={goBack}>
        <Text style={styles.closeText}>{translations["Word.Analysis.Close"]}</Text>
      </Press>
    </LongModal>
  );
}

const styles = StyleSheet.create({
  picture: {
    alignSelf: "center",
    width: "22%",
    height: undefined,
    aspectRatio: 2.11,
    marginTop: 50,
    marginBottom: 15.5,
  },
  pages: { flex: 1 },
  page: { gap: 14.5, paddingLeft: 15, paddingRight: 5 },
  title: {
    paddingRight: 10,
    fontSize: 20,
    fontWeight: "bold",
    textAlign: "center",
    color: Colors.darkText,
  },
  chart: { flex: 1, alignItems: "center", justifyContent: "center", paddingRight: 10 },
  dots: {
    flexDirection: "row",
    justifyContent: "center",
    gap: 5,
    marginTop: 11.1,
    marginBottom: 24.5,
  },
  dot: { width: 7, height: 7, borderRadius: 3.5, backgroundColor: "#E2E2E2" },
  current: { backgroundColor: Colors.wordTheme },
  close: {
    alignItems: "center",
    paddingTop: 15,
    paddingBottom: 13.5,
    borderTopWidth: 1,
    borderTopColor: constant.LAYER_THREE_GRAY,
  },
  closeText: { fontSize: 18, fontWeight: "bold", color: Colors.wordTheme },
});
