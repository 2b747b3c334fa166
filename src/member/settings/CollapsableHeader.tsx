import { useState } from "react";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors, space } from "@/widgets/theme";
import { ItemTitle } from "../ItemTitle";

type Props = {
  /** A picture of the app. */
  icon: number;
  title: string;
  onPress?: () => void;
  /** What the press opens and closes. */
  children?: ReactNode;
};

export function CollapsableHeader({ icon, title, onPress, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);

  return (
    <View style={styles.section}>
      <ItemTitle
        imgUrl={icon}
        itemTitle={title}
        isOpen={children ? isOpen : undefined}
        handlePress={() => {
          setIsOpen(!isOpen);
          onPress?.();
        }}
      />
      {isOpen && children && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: Colors.neomorph.dark },
  body: { paddingBottom: space.sm },
});
