import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { attempt } from "@/kit/failure";
import { useQuery } from "@/kit/useQuery";
import picture from "@/assets/figure/popup_photo_search2.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { openBookPage } from "@/shared/catalogue/press/openBookPage";
import { AlertModal } from "@/widgets/modals/AlertModal";
import { Press } from "@/widgets/Press";
import { ReadFailed } from "@/widgets/ReadFailed";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, colors, type } from "@/widgets/theme";
import { ItemOneLine } from "./ItemOneLine";
import { SearchHistory } from "./SearchHistory";
import type { SearchRecord } from "./SearchHistory";
import { rowStyles } from "./rowStyles";

/** What the learner found and opened lately. */
export function SearchRecords() {
  const { translations } = useTranslate();
  const records = useQuery(SearchHistory.latest);
  const [isEditing, setIsEditing] = useState(false);
  const [unwanted, setUnwanted] = useState<SearchRecord | null>(null);

  const removeItem = async (record: SearchRecord) => {
    await SearchHistory.remove(record.id);
    records.load();
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
      <View style={[rowStyles.row, styles.heading]}>
        <Text accessibilityRole="header" style={styles.title}>
          {translations["Search.Records.RightText"]}
        </Text>
        <Press
          aria-pressed={isEditing}
          style={styles.toggle}
          onPress={() => setIsEditing(!isEditing)}
        >
          <Text style={styles.note}>{translations["Search.Records.LeftText"]}</Text>
        </Press>
      </View>
      <ReadFailed of={records} themeColor={Colors.themeColor} />
      {records.data?.map((record) => (
        <View key={record.id} style={[rowStyles.row, rowStyles.line]}>
          <ItemOneLine
            text={record.book_name}
            type={record.book_type}
            url={record.img_path}
            click={() => attempt(openBookPage(record.book_code))}
          />
          {isEditing && (
            <Press style={styles.toggle} onPress={() => setUnwanted(record)}>
              <Text style={[styles.note, styles.delete]}>
                {translations["Search.Records.Delete"]}
              </Text>
            </Press>
          )}
        </View>
      ))}
      <AlertModal
        isAlertModal={unwanted !== null}
        setIsAlertModal={() => setUnwanted(null)}
        imgUrl={picture}
        textContent={translations["Alert.Search.RMRecord"]}
        checkClick={() => {
          setUnwanted(null);
          if (unwanted) attempt(removeItem(unwanted));
        }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  heading: { justifyContent: "space-between", minHeight: 44 },
  title: { ...type.fs14, color: colors.gray01 },
  toggle: {
    minWidth: 44,
    minHeight: 44,
    alignItems: "flex-end",
    justifyContent: "center",
  },
  note: { ...type.fs14, color: colors.gray01 },
  delete: { color: Colors.themeColor },
});
