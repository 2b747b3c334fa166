import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Icon } from "@/widgets/Icon";
import { Sheet } from "@/widgets/modals/Sheet";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, space, type } from "@/widgets/theme";

type Props = {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  children: ReactNode;
  over?: ReactNode;
};

/** A white card over the screen, with a title and a mark that closes it. */
export function TitledSheet({ isOpen, onClose, title, children, over }: Props) {
  const { translations } = useTranslate();

  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      accessibilityLabel={title}
      style={styles.sheet}
      over={over}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
      <Press
        accessibilityLabel={translations["Alert.Title.Close"]}
        hitSlop={8}
        style={styles.close}
        onPress={onClose}
      >
        <Icon name="x" size={25} color={constant.LAYER_THREE_GRAY} />
      </Press>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: space.md, borderRadius: 12, backgroundColor: constant.WHITE },
  title: { ...type.fs18B, textAlign: "center", color: constant.THEME_COLOR },
  close: { position: "absolute", top: 12, right: 12 },
});
