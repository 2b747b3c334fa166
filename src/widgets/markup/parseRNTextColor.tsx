import { Text } from "../Text";

/** A native text whose first run between the marks has a colour of its own. */
export function parseRNTextColor(
  text: string,
  color: string,
  open: string,
  close: string,
) {
  const start = text.indexOf(open);
  const end = start < 0 ? -1 : text.indexOf(close, start + open.length);
  if (end < 0) return <Text>{text}</Text>;
  return (
    <Text>
      {text.slice(0, start)}
      <Text style={{ color }}>{text.slice(start + open.length, end)}</Text>
      {text.slice(end + close.length)}
    </Text>
  );
}
