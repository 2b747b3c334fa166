import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant, type } from "@/widgets/theme";

type Props = { selected: "login" | "register"; onRegister: () => void };

/** Signing in is what the page is for; registering leads on. */
export function TabSwitch({ selected, onRegister }: Props) {
  const { translations } = useTranslate();
  const tabs = [
    ["login", translations["Login.MemberLogion.LoginTitle"], undefined],
    ["register", translations["Login.MemberLogion.RegisterTitle"], onRegister],
  ] as const;

  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(([name, title, onPress]) => {
        const isSelected = name === selected;
        return (
          <Press
            key={name}
            accessibilityRole="tab"
            aria-selected={isSelected}
            style={[styles.tab, isSelected && styles.selectedTab]}
            onPress={onPress}
          >
            <Text style={[styles.title, isSelected && styles.selectedTitle]}>
              {title}
            </Text>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: "row", alignSelf: "center", width: "70%" },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 3,
    borderBottomColor: "#ECCFD2",
  },
  selectedTab: { borderBottomColor: Colors.themeColor },
  title: { ...type.fs18B, color: constant.GRAY_TEXT },
  selectedTitle: { color: constant.BLACK },
});
