import { getDomainName } from "@/data/settings";
import { ShopPlay } from "@/kiv/book/ShopPlay";
import { ShopSwiper } from "@/kiv/book/ShopSwiper";
import { CloudPanel } from "@/shared/media/CloudPanel";
import { Colors } from "@/widgets/theme";
import { discs, products, sections } from "./catalogueSamples";
import { Section } from "./Section";

const storage = `${getDomainName()}/storage`;
const clip = `${storage}/samples/KIVTEST000004_`;
const book = {
  code: "KIVTEST000004",
  slogan: "英文連音，一次聽懂",
  image_url: [1, 2, 3]
    .map((n) => `${storage}/pictures/discs/KIVTEST00000${n}.jpg`)
    .join("|"),
  voice_url: `${clip}1.mp3|${clip}2.mp3`,
  video_url: `${storage}/samples/KIVTEST000001.mp4`,
};
const [, media] = sections;
const shelf = [
  ...discs.map((disc) => ({ ...disc, type: "voice" })),
  ...media.data[1].list.map((still) => ({ ...still, type: "video" })),
  products[1],
];
const nothing = () => {};

/** The parts of the book-audio area, and the shelves of what is on the phone. */
export const KivExamples = () => (
  <>
    <Section title="Book with sound" isColumn>
      <ShopSwiper book={book} />
      <ShopPlay book={book} />
      <ShopPlay book={{ ...book, video_url: null }} />
    </Section>
    <CloudPanel
      title="我的音檔"
      data={shelf}
      nullOnlyText=""
      countColor={Colors.kivTheme}
      onPress={nothing}
      onShowAll={nothing}
    />
    <CloudPanel
      title="Video"
      data={[]}
      nullOnlyText="您的影片櫃是空的喔!"
      onPress={nothing}
      onShowAll={nothing}
    />
  </>
);
