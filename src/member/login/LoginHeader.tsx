import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import DeviceDimensions from "@/widgets/DeviceDimensions";
import { BackText } from "@/widgets/headers/BackText";
import { HeaderBar } from "@/widgets/headers/HeaderBar";
import { TitleText } from "@/widgets/headers/TitleText";
import { Colors, constant } from "@/widgets/theme";

export function LoginHeader() {
  const { translations } = useTranslate();

  return (
    <HeaderBar themeColor={Colors.themeColor}>
      <View style={styles.side}>
        <BackText color={constant.WHITE} />
      </View>
      <TitleText
        text={translations["Login.MemberLogion.MemberLogion"]}
        width={titleWidth}
        style={styles.title}
      />
      <View style={styles.side} />
    </HeaderBar>
  );
}

/** Between the longest way back, "< Quay lại", and the empty side. */
const titleWidth = DeviceDimensions.ScreenWidth * 0.7 - 75;

const styles = StyleSheet.create({
  side: { minWidth: "20%" },
  title: { flex: 1, textAlign: "center" },
});
