import { Pressable, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { goTo } from "@/kit/navigation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Text } from "@/widgets/Text";
import { colors, space, type } from "@/widgets/theme";
import { useWalkthrough, Walkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { useHomeLoads } from "./useHomeLoads";

const areas = [
  {
    open: () => goTo("Word", { currentPage: "newArrival" }),
    nameKey: "Homepage.NavigationList.Word",
  },
  {
    open: () => goTo("BottomTabExam"),
    nameKey: "Exam.ExamHomePageScreen.Title",
  },
  {
    open: () => goTo("BottomTabConversation"),
    nameKey: "Conversation.ConversationHomePageScreen.Title",
  },
  {
    open: () => goTo("BottomTabKIV"),
    nameKey: "Homepage.MyCloudScreen.KIV",
  },
] as const;

export function HomePageScreen() {
  const { translations } = useTranslate();
  useHomeLoads();
  useWalkthrough(Walkthrough.homeScreen);

  return (
    <SafeAreaView style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        言波 Kotonami
      </Text>
      <View style={styles.areas}>
        {areas.map(({ open, nameKey }) => (
          <Pressable
            key={nameKey}
            accessibilityRole="button"
            style={styles.area}
            onPress={open}
          >
            <Text style={styles.areaName}>{translations[nameKey]}</Text>
          </Pressable>
        ))}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: space.page, backgroundColor: colors.ground },
  title: { ...type.fs24B, color: colors.theme, marginVertical: space.lg },
  areas: { gap: space.md },
  area: {
    minHeight: 64,
    justifyContent: "center",
    paddingHorizontal: space.lg,
    borderRadius: 16,
    backgroundColor: colors.ground,
    boxShadow: "6px 6px 12px #d3d6dc, -6px -6px 12px #ffffff",
  },
  areaName: { ...type.fs18B, color: colors.text },
});
