import { getDomainName } from "@/data/settings";

const pictures = `${getDomainName()}/storage/pictures`;

export const samplePicture = `${pictures}/covers/CEN01.jpg`;
export const samplePictures = [samplePicture, `${pictures}/covers/CJA01.jpg`];
