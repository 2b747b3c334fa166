import { useTranslate } from "@/i18n/LocalizationProvider";
import type { OptionItem } from "@/widgets/picker/ticks";

const educations = [
  "Elementary",
  "Junior",
  "Senior",
  "University",
  "Master",
  "Doctor",
] as const;

const occupations = [
  "Electronic",
  "Manufacturing",
  "Mining",
  "Education",
  "Financial",
  "Legal",
  "Trade",
  "Estate",
  "Medical",
  "Forestry",
  "Service",
  "Tourism",
  "Food",
  "Communication",
  "Politics",
  "Retail",
  "Blogger",
  "Other",
] as const;

/** Of Taiwan, named alike in every interface language. */
const regions =
  "基隆 台北 新北 桃園 新竹 苗栗 台中 彰化 南投 雲林 嘉義 台南 高雄 屏東 台東 花蓮 宜蘭 澎湖 金門 連江";

const genders = ["Male", "Female", "Other"] as const;

/** What a member chooses from: education, occupation, region and gender. */
export function usePicker(): OptionItem[][] {
  const { translations } = useTranslate();

  return [
    educations.map((name) => translations[`Picker.Education.${name}`]),
    occupations.map((name) => translations[`Picker.Occupation.${name}`]),
    regions.split(" "),
    genders.map((name) => translations[`Picker.Gender.${name}`]),
  ].map((names) => names.map((name, index) => ({ id: index + 1, name })));
}
