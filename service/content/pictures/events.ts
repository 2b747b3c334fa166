/*
 * Draws one tall poster with a row for each of seven breakfast sentences, put together once when
 * the module loads.
 */
import { tones } from "./books";
import { drawing, figure, ground, writing } from "./drawing";

const tall = { width: 1125, height: 1800 };

/**
 * The order is the order of the days: the number in front of each row is its index plus one.
 */
const days = [
  { sentence: "Good morning!", meaning: "早安！", figure: "sun" },
  { sentence: "Coffee or tea?", meaning: "咖啡還是茶？", figure: "hot-beverage" },
  { sentence: "Two eggs, please.", meaning: "請給我兩顆蛋。", figure: "cooking" },
  { sentence: "It smells great.", meaning: "聞起來好香。", figure: "croissant" },
  { sentence: "Pass me the salt.", meaning: "把鹽遞給我。", figure: "salt" },
  { sentence: "I'm almost ready.", meaning: "我快好了。", figure: "backpack" },
  { sentence: "See you tonight!", meaning: "晚上見！", figure: "waving-hand" },
];

const rows = days.map((day, index) => {
  // Rows are 156 high with a gap of 22. The seventh runs from 1468 to 1624; an eighth would end at
  // 1802, past the picture's height of 1800.
  const y = 400 + index * 178;
  return `<rect x="60" y="${y}" width="1005" height="156" rx="32" fill="#fff"/>
    ${writing(104, y + 98, [String(index + 1)], { size: 60, weight: 900, color: tones.orange.dark })}
    ${writing(190, y + 72, [day.sentence], { size: 50, weight: 700, color: "#333" })}
    ${writing(190, y + 126, [day.meaning], { size: 36, weight: 400, color: "#777" })}
    ${figure(day.figure, 920, y + 24, 106)}`;
});

/** Events that are told in one picture, higher than a screen. */
export const eventPictures: { [name: string]: string } = {
  "events/seven-days": drawing(
    tall,
    ground(tall, tones.orange),
    writing(64, 180, ["七天早餐會話"], { size: 108, weight: 900 }),
    writing(64, 290, ["一天一句，說給自己聽。"], { size: 50, weight: 500 }),
    ...rows,
  ),
};
