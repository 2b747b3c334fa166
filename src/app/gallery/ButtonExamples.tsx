/*
 * Shows the button widgets, the choices at the foot and the icons next to each other, so that
 * their looks can be compared. The same widgets appear with different sizes, styles and picture
 * sources. One example reacts to presses through state kept here, and the rest are given fixed
 * props. The icons are read from iconPaths, so an icon added there shows up without a change here.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Bottom } from "@/widgets/buttons/Bottom";
import { NeomorphImagePressButton } from "@/widgets/buttons/NeomorphImagePressButton";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { NeumorphismImageButton } from "@/widgets/buttons/NeumorphismImageButton";
import { Icon } from "@/widgets/Icon";
import { iconPaths } from "@/widgets/iconPaths";
import type { IconName } from "@/widgets/iconPaths";
import imageAssets from "@/widgets/imageAssets";
import { colors, constant } from "@/widgets/theme";
import { samplePicture } from "./samples";
import { Example, Section } from "./Section";

export function ButtonExamples() {
  // Feeds both the button's inner prop and the caption of its example, so the two change together
  // on a press. It starts as true, so the chosen look is the first one seen.
  const [isChosen, setIsChosen] = useState(true);
  // Three examples share this picture from the app's own assets. The one from the web passes
  // samplePicture instead and has to say so with imgType="uri".
  const { cloud } = imageAssets.screen.homePage;

  // Picture buttons have no text to read out, so each one here carries an accessibilityLabel.
  // Bottom is shown with two choices, with two disabled ones and with a single choice, which is
  // made by leaving out textRight. The cast on the icon names is needed because Object.keys
  // returns plain strings.
  return (
    <>
      <Section title="Buttons">
        <Example name="text">
          <NeumorphismButton text="開始學習" width={140} height={44} borderRadius={22} />
        </Example>
        <Example name="text, own look">
          <NeumorphismButton
            text="交卷"
            width={140}
            height={44}
            borderRadius={8}
            fontSize={18}
            textStyle={styles.white}
            neomorphStyle={styles.blue}
          />
        </Example>
        <Example name="picture">
          <NeumorphismImageButton
            imgSource={cloud}
            accessibilityLabel="我的雲端"
            neomorphStyle={styles.round}
          />
        </Example>
        <Example name="60 × 60">
          <NeumorphismImageButton
            imgSource={cloud}
            width={60}
            height={60}
            accessibilityLabel="我的雲端"
            neomorphStyle={styles.round}
          />
        </Example>
        <Example name="from the web">
          <NeumorphismImageButton
            imgType="uri"
            imgSource={samplePicture}
            width={84}
            height={112}
            accessibilityLabel="封面"
            neomorphStyle={styles.card}
          />
        </Example>
        <Example name={isChosen ? "chosen" : "not chosen"}>
          <NeomorphImagePressButton
            imgSource={cloud}
            inner={isChosen}
            accessibilityLabel="最新上架"
            neomorphStyle={styles.tile}
            onPress={() => setIsChosen(!isChosen)}
          />
        </Example>
      </Section>
      <Section title="Choices at the foot" isColumn>
        <View style={styles.panel}>
          <Bottom
            textLeft="取消"
            textRight="送出"
            fontSize={18}
            textColor={colors.text}
          />
        </View>
        <View style={styles.panel}>
          <Bottom textLeft="取消" textRight="送出" fontSize={18} disabled />
        </View>
        <View style={styles.panel}>
          <Bottom textLeft="掃描 QR Code" fontSize={18} textColor={colors.text} />
        </View>
      </Section>
      <Section title="Icons">
        {(Object.keys(iconPaths) as IconName[]).map((name) => (
          <Icon key={name} name={name} size={28} color={constant.LAYER_TWO_BLUE} />
        ))}
      </Section>
    </>
  );
}

/**
 * The tile sets its own width and height because its example passes no size as props. The card
 * sets just its corners, as its example passes 84 by 112. The radius of round is more than half of
 * the 60 by 60 button's side.
 */
const styles = StyleSheet.create({
  white: { color: constant.WHITE, fontWeight: "bold" },
  blue: { backgroundColor: constant.LAYER_TWO_BLUE },
  round: { borderRadius: 40 },
  card: { borderRadius: 8 },
  tile: { width: 72, height: 72, borderRadius: 12 },
  panel: { backgroundColor: constant.WHITE, borderRadius: 12 },
});
