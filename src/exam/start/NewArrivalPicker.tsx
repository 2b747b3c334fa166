import { StyleSheet, View } from "react-native";
import type { Product } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import HorizontalProductList from "@/shared/catalogue/products/HorizontalProductList";
import {
  getDimension,
  ProductDisplayType,
} from "@/shared/catalogue/products/productSizes";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant } from "@/widgets/theme";

type Props = { products: Product[]; onCancel: () => void; onConfirm: () => void };

const buttonRow = 46;
const gap = 15;

export const useNewArrivalPickerHeight = () =>
  getDimension(ProductDisplayType.small, useRoomAcross()).height + gap + buttonRow;

/** The newest exams, with a way on to all of them. */
export function NewArrivalPicker({ products, onCancel, onConfirm }: Props) {
  const { translations } = useTranslate();
  if (products.length === 0) return null;

  return (
    <View style={styles.picker}>
      <HorizontalProductList
        displayType={ProductDisplayType.small}
        products={products}
        themeColor={Colors.wordTheme}
        onProductPress={onCancel}
      />
      <View style={styles.buttons}>
        <TextButton
          text={translations["Exam.StartExamModal.Cancel"]}
          onPress={onCancel}
        />
        <View style={styles.divider} />
        <TextButton
          text={translations["Exam.StartExamModal.ViewMore"]}
          onPress={onConfirm}
        />
      </View>
    </View>
  );
}

const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Press style={styles.button} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </Press>
);

const styles = StyleSheet.create({
  picker: { flex: 1, justifyContent: "space-between" },
  buttons: {
    flexDirection: "row",
    alignItems: "center",
    height: buttonRow,
    borderTopWidth: 1,
    borderColor: "#DDDDDD",
  },
  divider: { width: 1, height: 26, backgroundColor: "#DDDDDD" },
  button: { flex: 1, height: "100%", alignItems: "center", justifyContent: "center" },
  buttonText: { fontSize: 14, color: constant.LAYER_TWO_BLUE },
});
