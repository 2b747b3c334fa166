import { userdb } from "../queries";

/** Puts a book on the learner's shelf of videos, once. */
export async function addMyCloudVideoRecord(serialNumber: string, db = userdb()) {
  await db.executeSql("INSERT OR IGNORE INTO mycloud_video_record (code) VALUES (?)", [
    serialNumber,
  ]);
}

/** Takes a book from that shelf. */
export async function removeVideo(serialNumber: string, db = userdb()) {
  await db.executeSql("DELETE FROM mycloud_video_record WHERE code = ?", [serialNumber]);
}
