import type { Store } from "../../store";
import { Accounts, type Profile } from "./accounts";
import { hashPasswordNow } from "./passwords";

/** Signs in with "0912345678" and "kotonami1". */
export const taipeiMember = "sample-member-taipei-1";
/** Signs in with "learner@example.org" and "kotonami2". */
const osakaMember = "sample-member-osaka-02";

const profiles: { [uid: string]: Profile & { mobile: string; password: string } } = {
  [taipeiMember]: {
    mobile: "0912345678",
    password: "kotonami1",
    country: "台灣",
    country_code: "+886",
    name: "林小波",
    birthday: "1996/3/14",
    backup_email: "xiaobo@example.org",
    education: "大專院校",
    occupation: "服務業",
    area: "台北",
    gender: "女",
  },
  [osakaMember]: {
    mobile: "learner@example.org",
    password: "kotonami2",
    country: "日本",
    country_code: "+81",
    name: "Mori Haru",
    birthday: "1990/1/5",
    backup_email: "learner@example.org",
    education: "碩士",
    occupation: "網路創作者",
    area: "日本",
    gender: "男",
  },
};

export function addSampleMembers(store: Store) {
  const accounts = new Accounts(store, Date.now);
  for (const [uid, member] of Object.entries(profiles)) {
    const password = hashPasswordNow(member.password);
    accounts.add({ ...member, password, social_mode: "", social_id: null }, uid);
  }
}
