import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import picture from "@/assets/figure/test_icon_end.png";
import { usePage } from "@/kit/page";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Bottom } from "@/widgets/buttons/Bottom";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";

type Props = {
  title: string;
  again: () => void;
  /** How it went. */
  children?: ReactNode;
};

/** The end of an exam, from which it can be taken again. */
export function ExamClosing({ title, again, children }: Props) {
  const { goBack } = usePage();
  const { translations } = useTranslate();

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={picture} style={styles.picture} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {children}
      </ScrollView>
      <View style={styles.buttons}>
        <Bottom
          textLeft={translations["Word.ExamResult.ExamAgain"]}
          textRight={translations["Word.ExamResult.Exit"]}
          fontSize={16}
          textColor={constant.BLACK}
          lineColor={constant.LAYER_THREE_GRAY}
          leftFunction={again}
          rightFunction={goBack}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", gap: 14, paddingVertical: 20 },
  picture: { width: 120, height: 120 },
  title: { fontSize: 21 },
  buttons: { alignSelf: "center", width: "90%" },
});
