import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Layers } from "@/platform/modalFocus";
import { FormScroll } from "@/widgets/FormScroll";
import { HeaderBack } from "@/widgets/headers/HeaderBack";
import { KeyBoardAvoidingWrapper } from "@/widgets/KeyBoardAvoidingWrapper";
import { LoadingCircle } from "@/widgets/loaders/LoadingCircle";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";

type Props = {
  title: string;
  /** Stands below the title. */
  note?: string;
  /** A request runs: nothing below the header can be touched. */
  isBusy: boolean;
  /** Left out, Back leads where the learner came from. */
  onBack?: () => void;
  /** Lies over the form. */
  popup?: ReactNode;
  children: ReactNode;
};

/** The forms of an account, on the way into it and later. */
export function AccountPage({ title, note, isBusy, onBack, popup, children }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={styles.page}>
      <HeaderBack themeColor={Colors.themeColor} backButtonPress={onBack} />
      <KeyBoardAvoidingWrapper style={styles.page}>
        <Layers
          page={
            <>
              <FormScroll style={[styles.rows, { paddingBottom: bottom + space.lg }]}>
                <Text accessibilityRole="header" style={styles.title}>
                  {title}
                </Text>
                {note && <Text style={styles.note}>{note}</Text>}
                {children}
              </FormScroll>
              {isBusy && <LoadingCircle />}
            </>
          }
        >
          {popup}
        </Layers>
      </KeyBoardAvoidingWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  rows: { gap: space.md, padding: space.page, paddingTop: space.lg },
  note: {
    ...type.fs12,
    marginTop: -space.sm,
    textAlign: "center",
    color: Colors.hintText,
  },
  title: { fontSize: 21, textAlign: "center", color: Colors.darkText },
});
