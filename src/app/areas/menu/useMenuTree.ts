import { useQuery } from "@/kit/useQuery";
import { rowsOf, userdb } from "@/data/queries";
import { menuTree, without } from "./tree";
import type { MenuNode } from "./tree";

const passwordEntry = "3-01-02";
const otherServices = ["Apple", "Facebook", "Google"];

/** The menu for the user at hand. */
export const useMenuTree = () => useQuery(menuOfUser).data ?? menuTree;

/** Who signs in through another service has no password to change here. */
export async function menuOfUser(): Promise<readonly MenuNode[]> {
  const method = await getUserLoginMethod();
  return otherServices.includes(method) ? without(passwordEntry, menuTree) : menuTree;
}

async function getUserLoginMethod() {
  const rows = await rowsOf<{ socialMode: string | null }>(
    userdb(),
    "SELECT socialMode FROM user",
  );
  return rows[0]?.socialMode ?? "";
}
