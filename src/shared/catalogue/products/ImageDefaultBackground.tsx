import { LinearGradient } from "expo-linear-gradient";
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";

type Props = ComponentProps<typeof RemoteImage> & { children?: ReactNode };

/** A cover that darkens towards its foot, so that white writing on it can be read. */
export const ImageDefaultBackground = ({ style, children, ...image }: Props) => (
  <View style={[style, styles.cover]}>
    <RemoteImage {...image} style={StyleSheet.absoluteFill} />
    <LinearGradient
      colors={["#00000000", "#00000000", "#00000040"]}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </LinearGradient>
  </View>
);

const styles = StyleSheet.create({ cover: { overflow: "hidden" } });
