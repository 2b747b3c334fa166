import { StyleSheet, View } from "react-native";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";

type Props = {
  data?: { id: number; title: string }[];
  /** By the button's place. */
  textStyles?: StyleProp<TextStyle>[];
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: (id: number) => void;
};

/** The flat buttons at the foot of a panel, in equal shares. */
export const FlatConfirmBtn = ({ data, textStyles, containerStyle, onPress }: Props) => (
  <View style={[styles.bar, containerStyle]}>
    {data?.map(({ id, title }, place) => (
      <Press
        key={id}
        style={[styles.button, place > 0 && styles.divided]}
        onPress={() => onPress?.(id)}
      >
        <Text style={[styles.title, textStyles?.[place]]}>{title}</Text>
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "center",
    borderTopWidth: 1,
    borderTopColor: "#DCDDDD",
  },
  button: { flex: 1, paddingVertical: 12, paddingHorizontal: 8 },
  divided: { borderLeftWidth: 1, borderLeftColor: "#DCDDDD" },
  title: { marginVertical: 4, fontSize: 17, textAlign: "center" },
});
