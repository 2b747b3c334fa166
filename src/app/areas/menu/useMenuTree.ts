import { useEffect, useState } from "react";
import { orElse, rowsOf } from "@/data/queries";
import ShareDataService from "@/data/ShareDataService";
import { menuTree, without } from "./tree";
import type { MenuNode } from "./tree";

const passwordEntry = "3-01-02";
const otherServices = ["Apple", "Facebook", "Google"];

/** The menu for the user at hand. Every new area asks again. */
export function useMenuTree() {
  const [tree, setTree] = useState(menuTree);

  useEffect(() => {
    void menuOfUser().then(setTree);
  }, []);

  return tree;
}

/** Who signs in through another service has no password to change here. */
export async function menuOfUser(): Promise<readonly MenuNode[]> {
  const method = await getUserLoginMethod();
  return otherServices.includes(method) ? without(passwordEntry, menuTree) : menuTree;
}

const getUserLoginMethod = () =>
  orElse("", "getUserLoginMethod", async () => {
    const rows = await rowsOf<{ socialMode: string | null }>(
      ShareDataService.userdb,
      "SELECT socialMode FROM user",
    );
    return rows[0]?.socialMode ?? "";
  });
