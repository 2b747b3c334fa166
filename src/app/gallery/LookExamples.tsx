import { StyleSheet, View } from "react-native";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, space, type } from "@/widgets/theme";
import { Example, Section } from "./Section";

const palette = {
  ...colors,
  LAYER_TWO_BLUE: constant.LAYER_TWO_BLUE,
  LAYER_THREE_BLUE: constant.LAYER_THREE_BLUE,
};

export const LookExamples = () => (
  <>
    <Section title="Colours">
      {Object.entries(palette).map(([name, backgroundColor]) => (
        <Example key={name} name={name}>
          <View style={[styles.colour, { backgroundColor }]} />
        </Example>
      ))}
    </Section>
    <Section title="Text sizes" isColumn>
      {Object.entries(type).map(([name, size]) => (
        <Text key={name} style={[size, { color: colors.text }]}>
          {name} 言波 Kotonami 言葉の波
        </Text>
      ))}
    </Section>
    <Section title="Surfaces">
      <Example name="raised">
        <Surface style={styles.surface} />
      </Example>
      <Example name="pressed in">
        <Surface inner style={styles.surface} />
      </Example>
      <Example name="opacity 0.65">
        <Surface style={[styles.surface, { shadowOpacity: 0.65 }]} />
      </Example>
      <Example name="white, far shadow">
        <Surface style={[styles.surface, styles.far]} />
      </Example>
    </Section>
  </>
);

const styles = StyleSheet.create({
  colour: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: Colors.neomorph.dark,
  },
  surface: { width: 72, height: 72, borderRadius: 12 },
  far: {
    backgroundColor: constant.WHITE,
    shadowOffset: { width: space.xs, height: space.xs },
    shadowRadius: 6,
  },
});
