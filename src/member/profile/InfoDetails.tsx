import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import type { MemberProfileRow } from "@/data/memberProfile";
import { useTranslate } from "@/i18n/LocalizationProvider";
import type { TextKey } from "@/i18n/texts/types";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import { InfoLine } from "./InfoLine";

type Props = { person: MemberProfileRow | null };

const lines = [
  ["Member.InfoDetails.Name", "name"],
  ["Member.InfoDetails.Account", "mobile"],
  ["Member.InfoDetails.BackEmail", "backup_email"],
  ["Member.InfoDetails.Birthday", "birthday"],
  ["Member.InfoDetails.Education", "education"],
  ["Member.InfoDetails.Occupation", "occupation"],
  ["Member.InfoDetails.Area", "area"],
  ["Member.InfoDetails.Gender", "gender"],
] as const satisfies [TextKey, keyof MemberProfileRow][];

/** What the member has told of themselves, and where they change it. */
export function InfoDetails({ person }: Props) {
  const { translations } = useTranslate();
  const provider = person?.socialMode;

  return (
    <View style={styles.details}>
      {lines.map(([label, field]) => (
        <InfoLine key={field} label={translations[label]} value={person?.[field]} />
      ))}
      <Link
        text={translations["Member.InfoDetails.Information"]}
        onPress={() => goTo("UpdateInfo")}
      />
      {provider ? (
        <Text style={styles.provider}>
          {`${translations["Member.InfoDetails.Link"]}「 ${provider} 」${translations["Member.InfoDetails.Account"]}`}
        </Text>
      ) : (
        <Link
          text={translations["Member.InfoDetails.Password"]}
          onPress={() => goTo("UpdatePassword")}
        />
      )}
    </View>
  );
}

type LinkProps = { text: string; onPress: () => void };

const Link = ({ text, onPress }: LinkProps) => (
  <Press style={styles.link} onPress={onPress}>
    <Text style={styles.linkText}>{text}</Text>
    <Text aria-hidden style={styles.linkText}>
      {">"}
    </Text>
  </Press>
);

const styles = StyleSheet.create({
  details: { paddingBottom: space.sm },
  link: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 44,
  },
  linkText: { ...type.fs14, color: Colors.themeColor },
  provider: { ...type.fs14, lineHeight: 44, color: Colors.themeColor },
});
