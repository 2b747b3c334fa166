import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import type { DialogueLine } from "@/data/client/conversation";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";
import { TitledSheet } from "../TitledSheet";
import { Avatar } from "./Avatar";
import { getCharacterInfo } from "./characters";
import type { Character } from "./characters";

type Props = { open: boolean; onClose: () => void; data: readonly DialogueLine[] };

/** Chooses whom the learner plays. */
export const SelectCharacterModel = ({ open, onClose, data }: Props) => (
  <TitledSheet isOpen={open} onClose={onClose} title="選擇角色">
    <View style={styles.characters}>
      {getCharacterInfo(data).map((character) => (
        <CharacterNode
          key={character.name + character.color}
          characterData={character}
          onClose={onClose}
        />
      ))}
    </View>
  </TitledSheet>
);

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
  characters: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
  character: { width: "50%", alignItems: "center", gap: space.sm, padding: space.md },
  name: { ...type.fs16, textAlign: "center", color: Colors.darkText },
});
