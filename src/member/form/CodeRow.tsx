import { Image } from "react-native";
import help from "@/assets/icons/question_mark.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import imageAssets from "@/widgets/imageAssets";
import { Press } from "@/widgets/Press";
import { AnimatedTextInputWithIcon } from "./AnimatedTextInputWithIcon";

type Props = { code: string; setCode: (code: string) => void; onHelp: () => void };

/** Where the code of a text message goes. */
export function CodeRow({ code, setCode, onHelp }: Props) {
  const { translations } = useTranslate();

  return (
    <AnimatedTextInputWithIcon
      iconSource={imageAssets.screen.landing.secure}
      placeholder={translations["Login.Member.VerificationCode"]}
      keyboardType="numeric"
      autoComplete="one-time-code"
      maxLength={4}
      value={code}
      onChangeText={setCode}
    >
      <Press
        accessibilityLabel={translations["Member.HelpCenter.Title"]}
        hitSlop={10}
        onPress={onHelp}
      >
        <Image source={help} />
      </Press>
    </AnimatedTextInputWithIcon>
  );
}
