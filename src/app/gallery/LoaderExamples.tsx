import { StyleSheet, View } from "react-native";
import { LoadingCircle } from "@/widgets/loaders/LoadingCircle";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { LoadingProgress } from "@/widgets/loaders/LoadingProgress";
import { ProgressCircle } from "@/widgets/loaders/ProgressCircle";
import { ProgressRing } from "@/widgets/loaders/ProgressRing";
import { ScrollViewFooter } from "@/widgets/ScrollViewFooter";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";
import { Example, Section } from "./Section";

export const LoaderExamples = () => (
  <Section title="Loading" isColumn>
    <ProgressCircle />
    <View style={styles.rings}>
      {[0, 0.3, 1].map((progress) => (
        <Example key={progress} name={String(progress)}>
          <ProgressRing
            size={72}
            thickness={4}
            color={constant.LAYER_TWO_BLUE}
            trackColor={constant.WHITE}
            progress={progress}
          >
            <Text style={type.fs14B}>{progress * 100}%</Text>
          </ProgressRing>
        </Example>
      ))}
      <View style={styles.area}>
        <LoadingProgress progress={0.42} />
      </View>
      <View style={styles.area}>
        <LoadingIndicator />
      </View>
    </View>
    <ScrollViewFooter />
    <View style={styles.area}>
      <Text style={type.fs16}>什麼都按不到：資料正在傳送。</Text>
      <LoadingCircle />
    </View>
  </Section>
);

const styles = StyleSheet.create({
  rings: { flexDirection: "row", flexWrap: "wrap", gap: 16 },
  area: { minWidth: 80, height: 120, overflow: "hidden" },
});
