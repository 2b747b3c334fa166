import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { Icon } from "@/widgets/Icon";
import { Press } from "@/widgets/Press";
import { ScrollView } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";
import { Colors, constant } from "@/widgets/theme";
import { menuRed } from "./look";
import type { MenuNode } from "./tree";

type Props = {
  nodes: readonly MenuNode[];
  expandedIndex: number;
  onExpand: (index: number) => void;
  onPress: (node: MenuNode) => void;
};

/** The entries of the focused category. One with entries of its own opens in place. */
export function EntryList({ nodes, expandedIndex, onExpand, onPress }: Props) {
  const { translations } = useTranslate();

  return (
    <Animated.View entering={FadeIn.duration(300)} style={styles.list}>
      <ScrollView contentContainerStyle={styles.content}>
        {nodes.map((node, index) => {
          const isExpanded = index === expandedIndex;
          return (
            <View key={node.id} style={styles.entry}>
              <Press
                aria-expanded={node.childs ? isExpanded : undefined}
                style={styles.row}
                onPress={() => {
                  if (node.childs) onExpand(isExpanded ? -1 : index);
                  onPress(node);
                }}
              >
                <Text style={[styles.title, isExpanded && styles.expanded]}>
                  {translations[node.title]}
                </Text>
                {node.childs && (
                  <View style={isExpanded && styles.turned}>
                    <Icon
                      name="caret-down"
                      size={18}
                      color={isExpanded ? menuRed : "black"}
                    />
                  </View>
                )}
              </Press>
              {isExpanded &&
                node.childs?.map((child) => (
                  <Animated.View key={child.id} entering={FadeIn.duration(300)}>
                    <Press style={styles.row} onPress={() => onPress(child)}>
                      <Text style={[styles.title, styles.inner]}>
                        {translations[child.title]}
                      </Text>
                    </Press>
                  </Animated.View>
                ))}
            </View>
          );
        })}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: 60 },
  entry: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.neomorph.dark,
  },
  row: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingVertical: 8,
    paddingRight: 16,
  },
  title: { flexShrink: 1, fontSize: 17 },
  expanded: { color: menuRed },
  inner: { paddingLeft: 16, color: constant.LAYER_TWO_GRAY },
  turned: { transform: [{ rotate: "180deg" }] },
});
