import { useState } from "react";
import { goTo } from "@/kit/navigation";
import { useQuery } from "@/kit/useQuery";
import type { KivListItem } from "@/data/albums/media";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ReadFailed } from "@/widgets/ReadFailed";
import { Colors } from "@/widgets/theme";
import { kivProduct } from "../kivProduct";
import { ItemsView } from "./ItemsView";
import { KivLists } from "./KivLists";
import type { KivFilter } from "./KivLists";
import { SelectBar } from "./SelectBar";

export const TopRankScreen = () => (
  <ListScreen type="all" read={KivLists.topRank} displayRank />
);
export const NewAudioScreen = () => <ListScreen type="voice" read={KivLists.newAudio} />;
export const NewVideoScreen = () => <ListScreen type="video" read={KivLists.newVideo} />;

type Props = {
  type: KivFilter["type"];
  read: (filter: KivFilter | null) => Promise<KivListItem[]>;
  displayRank?: boolean;
};

function ListScreen({ type, read, displayRank }: Props) {
  const { translations } = useTranslate();
  const [filter, setFilter] = useState<KivFilter | null>(null);
  const found = useQuery(() => read(filter), JSON.stringify(filter), {
    keepsOld: true,
  });

  return (
    <ItemsView
      data={found.data && found.data.map(kivProduct)}
      whenMissing={<ReadFailed of={found} themeColor={Colors.kivTheme} />}
      displayRank={displayRank}
      nullOnlyText={translations["Common.Book.SorryText"]}
      header={<SelectBar type={type} onFilter={setFilter} />}
      onPress={({ id }) => goTo("ShopGuide", { bookCode: id })}
    />
  );
}
