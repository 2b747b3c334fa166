import { Image, StyleSheet, View } from "react-native";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, colors, space, type } from "@/widgets/theme";

type Props = {
  /** A picture of the app. */
  imgUrl: number;
  itemTitle: string;
  handlePress: () => void;
  /** For an entry that opens something below itself. Left out for one that leads to another page. */
  isOpen?: boolean;
};

/** An entry of the member page. */
export const ItemTitle = ({ imgUrl, itemTitle, handlePress, isOpen }: Props) => (
  <Press
    accessibilityLabel={itemTitle}
    aria-expanded={isOpen}
    style={styles.row}
    onPress={handlePress}
  >
    <Surface style={styles.picture}>
      <Image source={imgUrl} />
    </Surface>
    <Text style={styles.title}>{itemTitle}</Text>
    {isOpen !== undefined && (
      <View style={isOpen && styles.turned}>
        <Icon name="caret-down" size={16} color={colors.gray01} />
      </View>
    )}
  </Press>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.md,
    minHeight: 60,
  },
  picture: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 30,
    shadowOffset: { width: 2, height: 2 },
    shadowOpacity: 0.65,
    shadowRadius: 1.5,
  },
  title: { ...type.fs16, flex: 1, color: Colors.darkText },
  turned: { transform: [{ rotate: "180deg" }] },
});
