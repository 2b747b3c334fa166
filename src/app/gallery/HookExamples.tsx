import { useState } from "react";
import { goTo } from "@/kit/navigation";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { AndroidBackHandler } from "@/widgets/hooks/AndroidBackHandler";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";
import { Section } from "./Section";

/** Going back stays here three times, then leaves the page. */
export function HookExamples() {
  const [stays, setStays] = useState(0);

  const stay = () => {
    setStays(stays + 1);
    return stays < 3;
  };

  return (
    <Section title="Going back">
      <AndroidBackHandler handler={stay}>
        <Text style={type.fs14}>留在本頁 {stays} 次</Text>
      </AndroidBackHandler>
      <NeumorphismButton
        text="ImageViewScreen"
        width={180}
        height={44}
        borderRadius={22}
        onPress={() => goTo("ImageViewScreen")}
      />
    </Section>
  );
}
