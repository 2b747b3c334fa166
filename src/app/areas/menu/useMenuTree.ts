import { useEffect, useState } from "react";
import { rowsOf, userdb } from "@/data/queries";
import { log } from "@/platform/log";
import { menuTree, without } from "./tree";
import type { MenuNode } from "./tree";

const passwordEntry = "3-01-02";
const otherServices = ["Apple", "Facebook", "Google"];

/** The menu for the user at hand. Every new area asks again. */
export function useMenuTree() {
  const [tree, setTree] = useState(menuTree);

  useEffect(() => {
    menuOfUser().then(setTree, (error) => log.warn("menu", error));
  }, []);

  return tree;
}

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
