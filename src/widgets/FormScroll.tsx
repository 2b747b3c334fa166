import { useRef } from "react";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { FocusEvent, StyleProp, ViewStyle } from "react-native";
import { ScrollView } from "./scrolling";
import { space } from "./theme";

type Props = {
  /** For the view that holds the rows. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The rows of a form. When the keyboard takes its room, the field in use stays on view. */
export function FormScroll({ style, children }: Props) {
  const page = useRef<ScrollView>(null);
  const rows = useRef<View>(null);
  const field = useRef<FocusEvent["target"] | null>(null);

  /** Runs when the form's room changes, as it does once the keyboard opens. */
  const showField = () => {
    if (!field.current || !rows.current) return;
    field.current.measureLayout(rows.current, (_left, top) =>
      page.current?.scrollTo({ y: top - space.sm, animated: false }),
    );
  };

  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={grow}
      onLayout={showField}
    >
      <View
        ref={rows}
        collapsable={false}
        style={style}
        onFocus={({ target }) => (field.current = target)}
        onBlur={() => (field.current = null)}
      >
        {children}
      </View>
    </ScrollView>
  );
}

const grow = { flexGrow: 1 };
