import { StyleSheet, View } from "react-native";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, type } from "@/widgets/theme";

type Props = {
  titles: string[];
  focusTabID: number;
  setFocusTabID: (id: number) => void;
};

/** The tabs of the member page. */
export const SwitchBar = ({ titles, focusTabID, setFocusTabID }: Props) => (
  <View role="tablist" style={styles.bar}>
    {titles.map((title, id) => {
      const isFocused = id === focusTabID;
      return (
        <Press
          key={id}
          accessibilityRole="tab"
          aria-selected={isFocused}
          style={[styles.tab, isFocused && styles.focusedTab]}
          onPress={() => setFocusTabID(id)}
        >
          <Text style={[styles.title, isFocused && styles.focusedTitle]}>{title}</Text>
        </Press>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: "row" },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    borderBottomWidth: 3,
    borderBottomColor: "#ECCFD2",
  },
  focusedTab: { borderBottomColor: Colors.themeColor },
  title: { ...type.fs16B, textAlign: "center", color: "#898989" },
  focusedTitle: { color: Colors.darkText },
});
