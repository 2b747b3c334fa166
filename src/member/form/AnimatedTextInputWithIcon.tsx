import { useState } from "react";
import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { StyleProp, TextInputProps, ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { TextInput } from "@/widgets/Text";
import { Colors, colors, constant, space } from "@/widgets/theme";

type Props = Omit<TextInputProps, "style" | "placeholder"> & {
  /** A picture of the app. */
  iconSource: number;
  containerStyle?: StyleProp<ViewStyle>;
  placeholder?: string;
  /** Stands at the right end of the row. */
  children?: ReactNode;
};

/** A form's field. Its label makes way for what is typed, and stays on view above it. */
export function AnimatedTextInputWithIcon({
  iconSource,
  containerStyle,
  placeholder = "",
  maxLength = 100,
  children,
  ...input
}: Props) {
  const [isActive, setIsActive] = useState(false);
  const isRaised = isActive || Boolean(input.value);
  const label = useAnimatedStyle(() => ({
    transform: [
      { translateY: withTiming(isRaised ? 0 : 20, motion) },
      { scale: withTiming(isRaised ? 0.85 : 1, motion) },
    ],
  }));
  const bar = useAnimatedStyle(() => ({
    transform: [{ scaleX: withTiming(isActive ? 1 : 0, motion) }],
  }));

  return (
    <View style={styles.row}>
      <Image source={iconSource} tintColor={Colors.themeColor} style={styles.icon} />
      <View style={[styles.box, containerStyle]}>
        <Animated.Text
          aria-hidden
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.label, label]}
        >
          {placeholder}
        </Animated.Text>
        <TextInput
          accessibilityLabel={placeholder}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={maxLength}
          selectionColor={Colors.themeColor}
          {...input}
          style={styles.input}
          onFocus={() => setIsActive(true)}
          onBlur={() => setIsActive(false)}
        />
        <Animated.View style={[styles.bar, bar]} />
      </View>
      {children}
    </View>
  );
}

const motion = { duration: 200 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.sm },
  icon: { width: 24, height: 24 },
  box: {
    flex: 1,
    minWidth: 0,
    borderBottomWidth: 1,
    borderBottomColor: constant.LAYER_THREE_GRAY,
  },
  label: {
    position: "absolute",
    top: 2,
    left: 8,
    right: 0,
    fontSize: 14,
    lineHeight: 18,
    color: colors.gray01,
    transformOrigin: "left",
    pointerEvents: "none",
  },
  input: {
    height: 56,
    paddingTop: 20,
    paddingBottom: 4,
    paddingLeft: 8,
    fontSize: 21,
    color: constant.BLACK,
  },
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: -1,
    height: 3,
    backgroundColor: Colors.themeColor,
  },
});
