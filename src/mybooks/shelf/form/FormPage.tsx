import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePage } from "@/kit/page";
import { Bottom } from "@/widgets/buttons/Bottom";
import { Header } from "@/widgets/headers/Header";
import { FormScroll } from "@/widgets/FormScroll";
import { KeyBoardAvoidingWrapper } from "@/widgets/KeyBoardAvoidingWrapper";
import { Text } from "@/widgets/Text";
import { colors, constant, space } from "@/widgets/theme";

type Props = {
  title: string;
  heading: string;
  cancelText: string;
  saveText: string;
  onSave: () => void;
  children: ReactNode;
};

/** A form whose field in use and whose buttons stay above the keyboard. */
export function FormPage({
  title,
  heading,
  cancelText,
  saveText,
  onSave,
  children,
}: Props) {
  const { goBack } = usePage();
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={styles.page}>
      <Header themeColor={constant.THEME_COLOR} title={title} />
      <KeyBoardAvoidingWrapper style={styles.page}>
        <FormScroll style={styles.rows}>
          <Text accessibilityRole="header" style={styles.heading}>
            {heading}
          </Text>
          {children}
        </FormScroll>
        <View style={[styles.buttons, { paddingBottom: bottom }]}>
          <Bottom
            textLeft={cancelText}
            textRight={saveText}
            fontSize={18}
            marginTop={5}
            leftFunction={goBack}
            rightFunction={onSave}
          />
        </View>
      </KeyBoardAvoidingWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BACKGROUND_COLOR },
  rows: { gap: 12, padding: space.page },
  heading: { fontSize: 21, marginBottom: 4, color: colors.text },
  buttons: { alignSelf: "center", width: "90%" },
});
