import { CommonActions } from "@react-navigation/native";
import { act } from "@testing-library/react-native";
import type { ComponentType } from "react";
import type { Store } from "redux";
import { navigationRef } from "@/kit/navigation";
import { Nothing, showPages } from "./showPages";

/** Shows a page that is opened with a book's code, here "1", and that other pages can cover. */
export const showBookPage = (Page: ComponentType, store: Store) =>
  showPages(store, { ShopGuide: Page, Search: Nothing }, { bookCode: "1" });

/** The page that is open goes on to another book. */
export const changeBook = (bookCode: string) =>
  act(async () => navigationRef.dispatch(CommonActions.setParams({ bookCode })));
