/** A soft tone as an address that a player takes, so that the page needs no sound files. */
export function tone(hertz: number, seconds: number): string {
  const rate = 8000;
  const length = Math.round(rate * seconds);
  const wave = Array.from({ length }, (_, at) => {
    const fade = Math.min(1, (length - at) / 800);
    return 128 + Math.round(40 * fade * Math.sin((2 * Math.PI * hertz * at) / rate));
  });
  const number = (value: number, size: 2 | 4) =>
    Array.from({ length: size }, (_, byte) => (value >> (8 * byte)) & 255);
  const text = (value: string) => Array.from(value, (letter) => letter.charCodeAt(0));
  const bytes = [
    ...[
      ...text("RIFF"),
      ...number(36 + length, 4),
      ...text("WAVEfmt "),
      ...number(16, 4),
    ],
    // One channel of eight bits.
    ...[...number(1, 2), ...number(1, 2), ...number(rate, 4), ...number(rate, 4)],
    ...[...number(1, 2), ...number(8, 2), ...text("data"), ...number(length, 4)],
    ...wave,
  ];
  return `data:audio/wav;base64,${btoa(bytes.map((byte) => String.fromCharCode(byte)).join(""))}`;
}
