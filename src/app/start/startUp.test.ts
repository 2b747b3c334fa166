import AsyncStorage from "@react-native-async-storage/async-storage";
import { setItemAsync } from "expo-secure-store";
import { current } from "@/data/current";
import { setToken, setUID } from "@/data/storageHelper";
import { phone } from "../../../test/secureStore";
import { openStoredUser } from "./startUp";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/files", () => jest.requireActual("../../../test/fakeFiles"));
jest.mock("@/platform/log");

const start = () => openStoredUser(jest.fn(), false);

test("a member whom the phone can't confirm for now is no guest", async () => {
  setUID("42");
  await setItemAsync("Token", "stored by an earlier version");
  phone.isLocked = true;
  await start();
  expect(current.userID).toBe("42");

  jest.spyOn(AsyncStorage, "getItem").mockRejectedValueOnce(new Error("locked"));
  await expect(start()).rejects.toThrow("who is signed in");
  expect(current.userID).toBe("42");

  phone.isLocked = false;
  setToken("");
  await start();
  expect(current.userID).toBe("temp_user");
});

test("settings that can't be read at another try either keep nobody out of the app", async () => {
  jest.spyOn(AsyncStorage, "getItem").mockRejectedValue(new Error("damaged"));
  await start().catch(() => {});
  await start();
  expect(current.userID).toBe("temp_user");
});
