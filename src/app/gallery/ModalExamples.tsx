import { useState } from "react";
import clock from "@/assets/figure/popup_photo_clock.png";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { AlertModal } from "@/widgets/modals/AlertModal";
import { BookWordModal } from "@/widgets/modals/BookWordModal";
import { Sheet } from "@/widgets/modals/Sheet";
import { Text } from "@/widgets/Text";
import { showToast } from "@/widgets/Toast";
import { constant, space, type } from "@/widgets/theme";
import { samplePictures } from "./samples";
import { Section } from "./Section";

const book = {
  id: 1,
  code: "ENGTEST000001",
  slogan: "多益必考單字 7000：十二週完成計畫，每天二十分鐘",
  author: "言波編輯部",
  description: `<p>${"每一課都從一個生活場景開始，帶出二十個單字。".repeat(12)}</p>`,
  image_url: samplePictures.join("|"),
};

export function ModalExamples() {
  const [open, setOpen] = useState<"alert" | "book" | "sheet" | null>(null);
  const close = () => setOpen(null);
  const button = { width: 120, height: 44, borderRadius: 22 };

  return (
    <Section title="Modals">
      <NeumorphismButton {...button} text="提醒" onPress={() => setOpen("alert")} />
      <NeumorphismButton {...button} text="單字書" onPress={() => setOpen("book")} />
      <NeumorphismButton {...button} text="底部面板" onPress={() => setOpen("sheet")} />
      <NeumorphismButton
        {...button}
        text="短訊"
        onPress={() => showToast("答錯了，再想想看！")}
      />
      <NeumorphismButton
        {...button}
        text="下方短訊"
        onPress={() => showToast("單曲循環", "bottom")}
      />
      <AlertModal
        isAlertModal={open === "alert"}
        setIsAlertModal={close}
        imgUrl={clock}
        textContent="時間到了，休息一下吧！要關閉定時播放嗎？"
        checkClick={close}
      />
      <BookWordModal
        modalVisible={open === "book"}
        setModalVisible={close}
        itemData={book}
      />
      <Sheet
        isOpen={open === "sheet"}
        onClose={close}
        place="bottom"
        accessibilityLabel="底部面板"
        style={{ padding: space.lg, backgroundColor: constant.WHITE }}
      >
        <Text style={type.fs16}>按旁邊就會關閉。</Text>
      </Sheet>
    </Section>
  );
}
