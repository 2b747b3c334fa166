import { useMemo } from "react";
import { Image, StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { BannerPage } from "@/shared/banner/BannerPage";
import { Header } from "@/shared/banner/Header";
import DailyClass from "@/shared/daily/DailyClass";
import imageAssets from "@/widgets/imageAssets";
import { LoadingIndicator } from "@/widgets/loaders/LoadingIndicator";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { BuyRecord } from "./BuyRecord";
import { EventBand } from "./EventBand";
import { sectionsOf } from "./homeSections";
import { NavigationList } from "./NavigationList";
import { useHomeFacts } from "./useHomeFacts";
import { useHomeLoads } from "./useHomeLoads";

const { logo, user, dailyWordFigure } = imageAssets.screen.homePage;

/** Where every start ends: something for today, the ways on, and what the catalogue offers. */
export function HomePageScreen() {
  const { translations } = useTranslate();
  const { response, isLoading, dailyWords } = useAppSelector((state) => state.homepage);
  const sections = useMemo(() => sectionsOf(response ?? {}), [response]);
  const facts = useHomeFacts();

  useHomeLoads();
  useWalkthrough(Walkthrough.homeScreen);

  return (
    <View style={styles.page}>
      <BannerPage
        top={
          <Header
            titleMethod="image"
            imageSource={logo}
            page={translations["Homepage.HomepageScreen.HeaderTitle"]}
          />
        }
      >
        {/* All at once: what comes later would push down what is already there. */}
        {facts && dailyWords !== undefined && (
          <FlatList
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
            initialNumToRender={1}
            maxToRenderPerBatch={1}
            data={sections}
            keyExtractor={(_section, index) => String(index)}
            renderItem={({ item }) => item}
            ListHeaderComponent={
              <>
                <View style={styles.members}>
                  <Image source={user} tintColor={Colors.themeColor} />
                  <Text style={[styles.member, { color: Colors.themeColor }]}>
                    {translations["Homepage.Homepage.NumberOfMembers"]}
                  </Text>
                  <Text style={styles.member}>{facts.memberCount}</Text>
                </View>
                <EventBand event={facts.event} />
                {dailyWords && (
                  <DailyClass
                    wordData={dailyWords}
                    colorStyle={Colors.themeColor}
                    figure={dailyWordFigure}
                    mainContainerStyle={styles.dailyWord}
                    floatImageStyle={styles.figure}
                  />
                )}
                <NavigationList />
                <BuyRecord />
                <LoadingIndicator
                  show={isLoading && !response}
                  containerStyle={styles.loading}
                />
              </>
            }
          />
        )}
      </BannerPage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: 15 },
  members: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    marginVertical: 20,
  },
  member: { fontSize: 12, fontWeight: "bold", color: "#1A1A1A" },
  dailyWord: { marginTop: 24, marginBottom: 6 },
  figure: { right: 5, top: -56 },
  loading: { marginVertical: 50 },
});
