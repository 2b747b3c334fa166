/*
 * Draws three sample attachments as strings while the module loads: a mock player screen made
 * mostly of plain shapes, and two hints with a caption under their figures. The parts are listed
 * from back to front, so the background has to come first.
 */
import { tones } from "./books";
import { drawing, figure, ground, writing } from "./drawing";

const size = { width: 640, height: 480 };
/**
 * The player's background repeats these numbers. In its progress bar 150 of 360 units are filled,
 * and the knob sits at 60 + 150 = 210, where the filled part ends.
 */
const tall = { width: 480, height: 800 };

/** What a member and the customer service send each other in the sample messages. */
export const supportPictures: { [name: string]: string } = {
  "support/silent-player": drawing(
    tall,
    `<rect width="480" height="800" fill="#f4f4f4"/>`,
    `<rect width="480" height="104" fill="#25958c"/>`,
    writing(240, 70, ["KIV 隨書影音"], { size: 30, align: "middle" }),
    `<circle cx="240" cy="340" r="150" fill="#fff"/>`,
    figure("optical-disk", 110, 210, 260),
    `<rect x="60" y="580" width="360" height="8" rx="4" fill="#d2d5d3"/>`,
    `<rect x="60" y="580" width="150" height="8" rx="4" fill="#25958c"/>`,
    `<circle cx="210" cy="584" r="13" fill="#25958c"/>`,
    writing(60, 630, ["00:21"], { size: 22, color: "#7e7e7e", weight: 400 }),
    `<circle cx="240" cy="700" r="44" fill="#25958c"/>`,
    `<path d="M227 680v40M253 680v40" stroke="#fff" stroke-width="10" stroke-linecap="round"/>`,
  ),
  "support/volume-keys": drawing(
    size,
    ground(size, tones.green),
    figure("mobile-phone", 60, 90, 260),
    figure("speaker-high-volume", 350, 120, 200),
    writing(320, 420, ["播放時，按側邊的音量鍵"], { size: 36, align: "middle" }),
  ),
  "support/bluetooth": drawing(
    size,
    ground(size, tones.blue),
    figure("headphone", 200, 70, 240),
    writing(320, 420, ["關閉藍牙，再播放一次"], { size: 36, align: "middle" }),
  ),
};
