import { aContentDatabase } from "../../../test/databases";

export const contentSource = jest.fn(async () => aContentDatabase());
