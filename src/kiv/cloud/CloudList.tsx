import { useState } from "react";
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { useQuery } from "@/kit/useQuery";
import type { KivListItem } from "@/data/albums/media";
import type { Product } from "@/data/catalogue";
import { ReadFailed } from "@/widgets/ReadFailed";
import { Text } from "@/widgets/Text";
import { Colors, type as textType } from "@/widgets/theme";
import { ItemsView } from "../lists/ItemsView";
import { KivLists } from "../lists/KivLists";
import type { KivFilter } from "../lists/KivLists";
import { SelectBar } from "../lists/SelectBar";

type Props = Omit<ComponentProps<typeof ItemsView>, "data" | "whenMissing" | "header"> & {
  type: KivListItem["type"];
  title: string;
  data: Product[];
};

/** All that the learner has of one kind, with a filter. */
export function CloudList({ type, title, data, ...list }: Props) {
  const [filter, setFilter] = useState<KivFilter | null>(null);
  const wanted = useQuery(
    async () => filter && KivLists.codes(type, filter),
    JSON.stringify(filter),
    { keepsOld: true },
  );
  const codes = wanted.data;
  const shown = codes ? data.filter(({ id }) => codes.has(id)) : data;

  return (
    <ItemsView
      {...list}
      data={!codes && wanted.status === "failed" ? null : shown}
      whenMissing={<ReadFailed of={wanted} themeColor={Colors.kivTheme} />}
      header={
        <>
          <SelectBar type={type} onFilter={setFilter} />
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  title: {
    ...textType.fs16B,
    marginTop: 12,
    marginHorizontal: "5%",
    color: Colors.darkText,
  },
});
