import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import { useLoaded } from "@/kit/useLoaded";
import { supportEmail, supportTelephone } from "@/data/settings";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { LogoFlagHeader } from "@/shared/catalogue/sections/LogoFlagHeader";
import { PageWithPlayer } from "@/shared/playerButton/PageWithPlayer";
import { useCheckLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";
import { LoadState } from "@/widgets/LoadState";
import { ScrollView } from "@/widgets/scrolling";
import { space } from "@/widgets/theme";
import { useBackMember } from "../useBackMember";
import { MainHeader } from "./MainHeader";
import { QuestionCell } from "./QuestionCell";
import * as helpScreen from "./state";

/** The common questions by topic, and the other ways to get help. */
export function DoubtsScreen() {
  const { translations } = useTranslate();
  const help = useLoaded(helpScreen.source, {});
  const { checkLoginStatus } = useCheckLoginStatus();
  const back = useBackMember();
  const topics = help.data?.qna.filter((topic) => topic.data.length > 0) ?? [];

  return (
    <PageWithPlayer title={translations["Member.HelpCenter.Title"]} onBack={back}>
      <ScrollView contentContainerStyle={styles.content}>
        <MainHeader text={translations["Member.HelpCenter.Problems"]} />
        {topics.map(({ topic, data: questions }) => (
          <View key={topic.id} style={styles.topic}>
            <LogoFlagHeader text={topic.name} style={styles.flag} />
            {questions.map((qna) => (
              <QuestionCell
                key={qna.id}
                text={qna.question}
                showChevron
                onPress={() => goTo("Helper", { qna })}
              />
            ))}
          </View>
        ))}
        <LoadState of={help} loadingStyle={styles.loading} />

        <MainHeader text={translations["Member.HelpCenter.OtherQs"]} />
        <QuestionCell
          text={translations["Member.HelpCenter.OnlineSupport"]}
          onPress={() => void checkLoginStatus(() => goTo("ContactCustomerService"))}
        />
        <QuestionCell
          text={`${translations["Member.HelpCenter.Write"]} ${supportEmail}`}
        />
        <QuestionCell
          text={`${translations["Member.HelpCenter.Call"]} ${supportTelephone}`}
        />
      </ScrollView>
    </PageWithPlayer>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.page, paddingBottom: space.lg * 2 },
  topic: { paddingTop: space.md },
  flag: { marginBottom: space.xs },
  loading: { height: 200 },
});
