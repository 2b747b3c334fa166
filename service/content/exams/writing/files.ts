import { settings } from "../../../settings";
import { addressesAt } from "../../catalogue/addresses";

const { picture, sound, video } = addressesAt(settings.origin);

/** Addresses of what belongs to the questions. */
export const files = {
  sound,
  video,
  picture: (name: string) => picture(`exams/${name}`),
  /** Every poster is drawn a second time in Chinese. */
  chinesePoster: (name: string) => picture(`exams/${name}-zh`),
};
