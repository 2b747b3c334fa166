import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { localTime } from "@/data/clock";
import { subscribeToDebugEvents } from "@/data/debugEvents";
import type { DebugEvent } from "@/data/debugEvents";
import { Press } from "@/widgets/Press";
import { FlatList } from "@/widgets/scrolling";
import { Text } from "@/widgets/Text";

const kept = 50;

export function DebugOverlay() {
  const [events, setEvents] = useState<DebugEvent[]>([]);
  const [isShown, setIsShown] = useState(true);

  useEffect(
    () =>
      subscribeToDebugEvents((event) =>
        setEvents((last) => [...last, event].slice(-kept)),
      ),
    [],
  );

  if (!isShown) {
    return (
      <View style={[styles.box, styles.hidden]}>
        <Button text="Show Debug" onPress={() => setIsShown(true)} />
      </View>
    );
  }
  return (
    <View style={styles.box}>
      <View style={styles.buttons}>
        <Button text="Hide Debug" onPress={() => setIsShown(false)} />
        <Button text="Clear Logs" onPress={() => setEvents([])} />
      </View>
      <FlatList
        data={events}
        keyExtractor={(event, index) => event.timestamp + index}
        renderItem={({ item }) => <EventRow event={item} />}
      />
    </View>
  );
}

function EventRow({ event }: { event: DebugEvent }) {
  const time = localTime(new Date(event.timestamp)).replaceAll("-", "/");
  return (
    <View>
      <Text style={[styles.text, event.error !== null && styles.failed]}>
        {time} - {event.type}:
      </Text>
      <Text style={[styles.text, styles.message]}>{event.message}</Text>
    </View>
  );
}

const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Press style={styles.button} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Press>
);

const styles = StyleSheet.create({
  box: {
    position: "absolute",
    top: 50,
    right: 10,
    width: 300,
    height: 400,
    padding: 8,
    borderRadius: 8,
    backgroundColor: "rgba(0, 0, 0, 0.7)",
  },
  hidden: { width: "auto", height: "auto" },
  buttons: { flexDirection: "row", justifyContent: "space-between" },
  button: { padding: 8 },
  text: { color: "white", fontSize: 12 },
  failed: { backgroundColor: "#eb3434" },
  message: { backgroundColor: "#5fa834" },
});
