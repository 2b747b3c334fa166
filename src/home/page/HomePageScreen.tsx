import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/kit/store";
import { useLoaded } from "@/kit/useLoaded";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { BannerPage } from "@/shared/banner/BannerPage";
import { Header } from "@/shared/banner/Header";
import { AudioFloatButton } from "@/shared/playerButton/AudioFloatButton";
import imageAssets from "@/widgets/imageAssets";
import { Colors } from "@/widgets/theme";
import { Walkthrough } from "@/widgets/walkthrough/guides";
import { useWalkthrough } from "@/widgets/walkthrough/useWalkthrough";
import { HomeContent } from "./HomeContent";
import * as homepage from "./state";
import { useHomeLoads } from "./useHomeLoads";

/** Where every start ends: something for today, the ways on, and what the catalogue offers. */
export function HomePageScreen() {
  const { translations } = useTranslate();
  const { facts, dailyWords } = useAppSelector((state) => state.homepage);

  const home = useLoaded(homepage.home, {});
  useHomeLoads();
  useWalkthrough(Walkthrough.homeScreen);

  return (
    <View style={styles.page}>
      <BannerPage
        top={
          <Header
            titleMethod="image"
            imageSource={imageAssets.screen.homePage.logo}
            page={translations["Homepage.HomepageScreen.HeaderTitle"]}
          />
        }
      >
        {/* All at once: what comes later would push down what is already there. */}
        {facts && dailyWords !== undefined && (
          <HomeContent facts={facts} dailyWord={dailyWords} home={home} />
        )}
      </BannerPage>
      <AudioFloatButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
});
