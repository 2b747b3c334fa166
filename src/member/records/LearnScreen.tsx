import { StyleSheet } from "react-native";
import type { FilterSelection } from "@/kit/routes";
import * as learn from "@/kit/slices/learn";
import type { FilterableRecord, LearnSection } from "@/kit/slices/learn";
import { useAppDispatch } from "@/kit/store";
import { useLoaded } from "@/kit/useLoaded";
import areaTopics from "@/data/areaTopics";
import type { LearningArea } from "@/data/LearningRecord";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useOpenLearnRecord } from "@/shared/area/openLearnRecord";
import { Filter } from "@/shared/catalogue/filter/Filter";
import { filterProducts } from "@/shared/catalogue/filter/filterProducts";
import { useOpenedFilter } from "@/shared/catalogue/filter/useOpenedFilter";
import { LearnItem } from "@/shared/catalogue/sections/LearnRecordList";
import { LogoFlagHeader } from "@/shared/catalogue/sections/LogoFlagHeader";
import { PageWithPlayer } from "@/shared/playerButton/PageWithPlayer";
import { NothingHere } from "@/widgets/NothingHere";
import { ReadFailed } from "@/widgets/ReadFailed";
import { FlatList } from "@/widgets/scrolling";
import { Colors, PageDimensions, space } from "@/widgets/theme";

/** The study diary: what the learner studied lately, and the way back to it. */
export function LearnScreen() {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const openRecord = useOpenLearnRecord();
  const diary = useLoaded(learn.diary, {});
  const sections = diary.data ?? [];
  const [chosen, setChosen] = useOpenedFilter();
  const selection = { ...chosen, order: newestFirst };
  const isEmpty = sections.every(({ data }) => data.length === 0);

  return (
    <PageWithPlayer title={translations["Learn.LearnScreen.Title"]}>
      <ReadFailed of={diary} themeColor={Colors.themeColor} />
      {diary.data && isEmpty && (
        <NothingHere text={translations["Learn.LearnScreen.NoHistory"]} />
      )}
      {!isEmpty && (
        <FlatList
          data={diaryRows(sections, selection)}
          keyExtractor={(row) => (row.kind === "area" ? row.area : String(row.record.id))}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <Filter selected={selection} onSelect={setChosen} style={styles.filter} />
          }
          renderItem={({ item: row }) =>
            row.kind === "area" ? (
              <LogoFlagHeader
                text={translations[areaTopics[row.area].nameKey]}
                style={styles.area}
              />
            ) : (
              <LearnItem
                item={row.record}
                click={() => openRecord(row.record)}
                deleteItem={() => dispatch(learn.actions.deleteRecord(row.record.id))}
                style={[styles.record, row.isLast && styles.lastRecord]}
              />
            )
          }
        />
      )}
    </PageWithPlayer>
  );
}

const newestFirst = { disabled: true, data: ["latest"] };

type DiaryRow =
  | { kind: "area"; area: LearningArea }
  | { kind: "record"; record: FilterableRecord; isLast: boolean };

/** The records that pass the filter, below the names of their areas. */
const diaryRows = (sections: LearnSection[], selection: FilterSelection): DiaryRow[] =>
  sections.flatMap(({ key: area, data }) => {
    const records = filterProducts(data, selection);
    if (records.length === 0) return [];
    return [
      { kind: "area" as const, area },
      ...records.map((record, index) => ({
        kind: "record" as const,
        record,
        isLast: index === records.length - 1,
      })),
    ];
  });

const styles = StyleSheet.create({
  list: { paddingBottom: space.lg * 2 },
  filter: { marginTop: 20 },
  area: { marginHorizontal: PageDimensions.horizontalMargin, marginVertical: space.sm },
  record: { marginHorizontal: PageDimensions.horizontalMargin },
  lastRecord: { borderBottomWidth: 0 },
});
