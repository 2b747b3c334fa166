import { useState } from "react";
import { useBackHandler } from "@/widgets/hooks/useBackHandler";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";
import { Section } from "./Section";

/** Going back stays here three times, then leaves the page. */
export function HookExamples() {
  const [stays, setStays] = useState(0);

  useBackHandler(() => {
    setStays(stays + 1);
    return stays < 3;
  });

  return (
    <Section title="Going back">
      <Text style={type.fs14}>留在本頁 {stays} 次</Text>
    </Section>
  );
}
