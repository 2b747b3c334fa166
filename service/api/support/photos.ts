import { randomBytes } from "node:crypto";
import { file, list, text } from "../../http/fields";
import type { Reply } from "../../http/reply";
import { get, postForm, type Route } from "../../http/routes";
import { settings } from "../../settings";
import type { Store } from "../../store";
import { ok, refuse, type ApiRoute } from "../family";
import { isMember } from "../members/accounts";
import { ownsThread } from "./owners";

export const photoTables = `
  CREATE TABLE ticket_photos (
    name TEXT PRIMARY KEY,
    member_uid TEXT NOT NULL REFERENCES members ON DELETE CASCADE,
    type TEXT NOT NULL,
    content BLOB NOT NULL
  );
`;

export const mostPhotos = 3;
const largestPhoto = 10_000_000;

const folder = "/support/photos/";

export const photoRoutes = (store: Store): ApiRoute[] => [
  {
    signedBy: "nobody",
    ...postForm(
      "/member/qa/sendSupportUpload",
      { memberUID: text, mainID: text, "files[]": list(file) },
      async ({ body }) => {
        const { memberUID, mainID, "files[]": files } = body;
        const isAllowed =
          isMember(store, memberUID) &&
          (mainID === "0" || ownsThread(store, memberUID, Number(mainID)));
        if (!isAllowed || files.length > mostPhotos) return refuse(499);

        const photos = await Promise.all(files.map(readPhoto));
        if (!photos.every((photo) => photo !== null)) return refuse(499);
        return ok(photos.map((photo) => keep(store, memberUID, photo)));
      },
    ),
  },
];

/** Under their random names, which only the member and the customer service know. */
export const photosOf = (store: Store): Route<Reply>[] => [
  get(`${folder}:name`, ({ params }) => {
    const photo = store.row<Photo>(
      "SELECT type, content FROM ticket_photos WHERE name = ?",
      [params.name],
    );
    if (!photo) return { http: 404 };
    const headers = { "Content-Type": photo.type, "X-Content-Type-Options": "nosniff" };
    return { http: 200, headers, content: photo.content };
  }),
];

/** Whether these are photos that this member has sent. */
export const ownsPhotos = (store: Store, memberUID: string, addresses: string[]) =>
  addresses.every((address) =>
    store.row("SELECT 1 FROM ticket_photos WHERE member_uid = ? AND name = ?", [
      memberUID,
      address.replace(settings.origin + folder, ""),
    ]),
  );

type Photo = { type: string; content: Uint8Array };

const beginnings: { [type: string]: number[] } = {
  "image/jpeg": [0xff, 0xd8, 0xff],
  "image/gif": [0x47, 0x49, 0x46, 0x38],
  "image/png": [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a],
  "image/bmp": [0x42, 0x4d],
};

/** What the file holds decides, not what it is called. */
async function readPhoto(sent: File): Promise<Photo | null> {
  if (sent.size > largestPhoto) return null;
  const content = new Uint8Array(await sent.arrayBuffer());
  const type = Object.keys(beginnings).find((kind) =>
    beginnings[kind].every((byte, place) => content[place] === byte),
  );
  return type ? { type, content } : null;
}

function keep(store: Store, memberUID: string, { type, content }: Photo): string {
  const name = `${randomBytes(16).toString("base64url")}.${type.replace("image/", "")}`;
  store.run(
    "INSERT INTO ticket_photos (name, member_uid, type, content) VALUES (?, ?, ?, ?)",
    [name, memberUID, type, content],
  );
  return settings.origin + folder + name;
}
