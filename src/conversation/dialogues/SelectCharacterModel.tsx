import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import type { DialogueLine } from "@/data/client/conversation";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Icon } from "@/widgets/Icon";
import { Sheet } from "@/widgets/modals/Sheet";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";
import { Avatar } from "./Avatar";
import { getCharacterInfo } from "./characters";
import type { Character } from "./characters";

type Props = { open: boolean; onClose: () => void; data: readonly DialogueLine[] };

const title = "選擇角色";

/** Chooses whom the learner plays. */
export function SelectCharacterModel({ open, onClose, data }: Props) {
  const { translations } = useTranslate();

  return (
    <Sheet
      isOpen={open}
      onClose={onClose}
      accessibilityLabel={title}
      style={styles.sheet}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.characters}>
        {getCharacterInfo(data).map((character) => (
          <CharacterNode
            key={character.name + character.color}
            characterData={character}
            onClose={onClose}
          />
        ))}
      </View>
      <Press
        accessibilityLabel={translations["Alert.Title.Close"]}
        hitSlop={8}
        style={styles.close}
        onPress={onClose}
      >
        <Icon name="x" size={25} color={constant.LAYER_THREE_GRAY} />
      </Press>
    </Sheet>
  );
}

type NodeProps = { characterData: Character; onClose: () => void };

const CharacterNode = ({ characterData, onClose }: NodeProps) => (
  <Press
    style={styles.character}
    onPress={() => {
      goTo("ConversationPractice", { character: characterData });
      onClose();
    }}
  >
    <Avatar color={characterData.color} size={65} />
    <Text style={styles.name}>{characterData.name}</Text>
  </Press>
);

const styles = StyleSheet.create({
  sheet: { padding: space.md, borderRadius: 12, backgroundColor: constant.WHITE },
  title: { ...type.fs18B, textAlign: "center", color: constant.THEME_COLOR },
  characters: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  character: { width: "50%", alignItems: "center", gap: space.sm, padding: space.md },
  name: { ...type.fs16, textAlign: "center", color: Colors.darkText },
  close: { position: "absolute", top: 12, right: 12 },
});
