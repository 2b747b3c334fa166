import { useEffect, useState } from "react";
import { orElse, rowsOf } from "@/data/queries";
import ShareDataService from "@/data/ShareDataService";
import { menuTree, without } from "./tree";

const passwordEntry = "3-01-02";
const accountsElsewhere = ["Apple", "Facebook", "Google"];

/** The menu for the user at hand: who signs in through another service has no password here. */
export function useMenuTree() {
  const [tree, setTree] = useState(menuTree);

  useEffect(() => {
    void getUserLoginMethod().then((method) => {
      if (accountsElsewhere.includes(method)) setTree(without(passwordEntry, menuTree));
    });
  }, []);

  return tree;
}

const getUserLoginMethod = () =>
  orElse("", "getUserLoginMethod", async () => {
    const rows = await rowsOf<{ socialMode: string | null }>(
      ShareDataService.userdb,
      "SELECT socialMode FROM user",
    );
    return rows[0]?.socialMode ?? "";
  });
