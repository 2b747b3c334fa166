import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import pinPicture from "@/assets/screen/ExamArea/pin_small.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

export type ReviewedQuestion = { isCorrect: boolean; pin: boolean };

type Props = { title: string; content: ReviewedQuestion[]; itemOnPress: () => void };

/** The questions of one part. A press on its title closes and opens it. */
export function CollapseGroup({ title, content, itemOnPress }: Props) {
  const { translations } = useTranslate();
  const [collapsed, setCollapsed] = useState(false);
  const more = collapsed ? "Favorite.Word.CheckAll" : "Favorite.Word.DisplayLess";

  return (
    <View style={styles.group}>
      <Press
        aria-expanded={!collapsed}
        style={styles.header}
        onPress={() => setCollapsed(!collapsed)}
      >
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.more}>{translations[more]}</Text>
      </Press>
      {!collapsed &&
        content.map((question, index) => (
          <CollapseItem key={index} index={index} {...question} onPress={itemOnPress} />
        ))}
    </View>
  );
}

type ItemProps = ReviewedQuestion & { index: number; onPress: () => void };

function CollapseItem({ index, isCorrect, pin, onPress }: ItemProps) {
  const { translations } = useTranslate();
  const result = translations[`Exam.ExamReview.${isCorrect ? "Correct" : "Wrong"}`];

  return (
    <Press style={styles.item} onPress={onPress}>
      <Text style={[type.fs16, isCorrect ? styles.right : styles.wrong]}>
        {`${index + 1}. ${result}`}
      </Text>
      {pin && (
        <Surface style={styles.pin}>
          <Image
            source={pinPicture}
            accessibilityLabel={translations["Exam.Toolbar.Pinned"]}
            style={styles.pinPicture}
            resizeMode="contain"
          />
        </Surface>
      )}
    </Press>
  );
}

const row = {
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "space-between",
  borderBottomWidth: 1,
} as const;

const styles = StyleSheet.create({
  group: { alignSelf: "center", width: "90%" },
  header: { ...row, minHeight: 44, borderBottomColor: constant.LAYER_THREE_GRAY },
  title: { ...type.fs16, color: constant.LAYER_ONE_BLUE },
  more: { ...type.fs14, color: constant.LAYER_THREE_GRAY },
  item: { ...row, minHeight: 48, borderBottomColor: constant.WHITE },
  right: { color: constant.BLACK },
  wrong: { color: constant.LAYER_TWO_BLUE },
  pin: {
    alignItems: "center",
    justifyContent: "center",
    width: 25,
    height: 25,
    borderRadius: 12.5,
  },
  pinPicture: { width: 15, height: 15 },
});
