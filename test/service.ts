import fs from "node:fs";
import os from "node:os";
import path from "node:path";
import { signIn } from "@/data/client/members";
import * as settings from "@/data/settings";
import { switchToMember } from "@/data/userContext";
import { startService } from "../service/service";

type SeenRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  body: unknown;
  /** Whose token it carried. */
  signedBy: "app" | "other" | null;
};

type Change = {
  path: string;
  status?: number;
  results?: unknown;
  http?: number;
  /** Base64. */
  body?: string;
  delayMs?: number;
  drop?: "cut" | "hang";
  times?: number;
};

/** Runs the real service for the tests of a file. The app's clients find it. */
export function runService() {
  const dataFolder = fs.mkdtempSync(path.join(os.tmpdir(), "service-"));
  let service: Awaited<ReturnType<typeof startService>>;

  beforeAll(async () => {
    service = await startService({ port: 0, dataFolder });
    jest.spyOn(settings, "getDomainName").mockReturnValue(service.origin);
  });
  beforeEach(() => post("/reset", {}));
  afterAll(async () => {
    await service.close();
    fs.rmSync(dataFolder, { recursive: true });
  });

  const post = (name: string, body: object) =>
    fetch(`${service.origin}/_test${name}`, {
      method: "POST",
      body: JSON.stringify(body),
    });

  return {
    /** What the app has sent in this test. */
    requests: async (): Promise<SeenRequest[]> =>
      (await fetch(`${service.origin}/_test/requests`)).json(),
    /** Changes the next answer on a path. */
    next: (change: Change) => post("/next", change),
  };
}

export const phone = { mobileType: "Web Browser", mobileVersion: "Web" };
export const sampleAccount = { mobile: "0912345678", password: "kotonami1" };

/** Opens the context of the service's sample member. Answers the member's id. */
export async function signInAsSample(): Promise<string> {
  const answer = await signIn({ ...sampleAccount, ...phone }, () => {});
  if (!answer?.results) throw new Error("the sample member can't sign in");
  const { UID, token } = answer.results;
  await switchToMember(UID, token);
  return UID;
}
