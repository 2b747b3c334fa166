import { aContentDatabase } from "../../../test/databases";

export const contentName = "App.db";
export const catalogueCheck = "SELECT code FROM books";
export const contentSource = jest.fn(async () => aContentDatabase());
export const forgetDownload = jest.fn(async () => {});
