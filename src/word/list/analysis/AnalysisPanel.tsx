import { useEffect, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import picture from "@/assets/screen/Word/word_icon_word_icon_analysis_xl.png";
import { languageCodes } from "@/data/languageCodes";
import type { SkillScore } from "@/data/words/DecoratedWord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { FlatConfirmBtn } from "@/shared/list/panels/FlatConfirmBtn";
import DeviceDimensions, { useRoomAcross } from "@/widgets/DeviceDimensions";
import { PlatformModal } from "@/widgets/modals/PlatformModal";
import { useMounted } from "@/widgets/hooks/useMounted";
import { JapaneseText } from "@/widgets/markup/JapaneseText";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { SvgRadarChart } from "./SvgRadarChart";

type Props = {
  show: boolean;
  word: string;
  languageCode: unknown;
  chartData: readonly SkillScore[];
  closeModal: () => void;
};

/** Below the screen. */
const away = 800;

/** How well a word is known, skill by skill. Slides in from below; the chart follows. */
export function AnalysisPanel({ show, closeModal, ...content }: Props) {
  const [isVisible, setIsVisible] = useState(show);
  const offset = useSharedValue(away);
  if (show && !isVisible) setIsVisible(true);

  useEffect(() => {
    offset.value = show
      ? withDelay(300, withTiming(0, { duration: 250 }))
      : withTiming(away, { duration: 200 }, (isDone) => {
          if (isDone) scheduleOnRN(setIsVisible, false);
        });
  }, [show, offset]);

  const place = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));

  return (
    <PlatformModal isOpen={show} visible={isVisible} onRequestClose={closeModal}>
      <View style={styles.screen}>
        <View style={styles.backdrop}>
          <Press aria-hidden style={styles.screen} onPress={closeModal} />
        </View>
        <Animated.View style={[styles.panel, place]}>
          <Analysis {...content} show={show} closeModal={closeModal} />
        </Animated.View>
      </View>
    </PlatformModal>
  );
}

function Analysis({ show, word, languageCode, chartData, closeModal }: Props) {
  const { translations } = useTranslate();
  const isChartDue = useMounted(1200);
  // Small phones get a smaller chart, so that the panel stays on the screen.
  const chartSize = Math.min(
    340,
    useRoomAcross() * 0.95,
    DeviceDimensions.ScreenHeight - 290,
  );

  return (
    <>
      <Image source={picture} style={styles.picture} />
      <Text accessibilityRole="header" style={styles.title}>
        {translations["Word.Analysis.Report"]}
      </Text>
      <View style={styles.word}>
        {languageCode === languageCodes.LANGUAGE_CODE_JAPAN ? (
          <JapaneseText
            text={word}
            fontSize={22}
            fontWeight="bold"
            color={constant.LAYER_TWO_BLUE}
            textAlign="center"
          />
        ) : (
          <Text style={[styles.title, { color: constant.LAYER_TWO_BLUE }]}>{word}</Text>
        )}
      </View>
      <View style={[styles.chart, { width: chartSize, height: chartSize }]}>
        {show && isChartDue && <SvgRadarChart chartData={chartData} width={chartSize} />}
      </View>
      <FlatConfirmBtn
        data={[{ id: 0, title: translations["Word.Analysis.Close"] }]}
        textStyles={[{ fontWeight: "bold", color: constant.LAYER_TWO_BLUE }]}
        onPress={closeModal}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center" },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: "#2525258C" },
  panel: {
    width: "95%",
    borderRadius: 25,
    backgroundColor: constant.WHITE,
    overflow: "hidden",
  },
  picture: { alignSelf: "center", marginTop: 30 },
  title: { fontSize: 22, fontWeight: "bold", textAlign: "center" },
  word: { marginTop: 12, paddingHorizontal: 16 },
  chart: { alignSelf: "center" },
});
