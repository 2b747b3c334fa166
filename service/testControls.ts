import type { IncomingHttpHeaders } from "node:http";
import type { IncomingCall } from "./http/call";
import { anything, number, oneOf, optional, text } from "./http/fields";
import { json, type Drop, type Reply } from "./http/reply";
import { get, post, type Route } from "./http/routes";
import { settings } from "./settings";

type Change = {
  path: string;
  status?: number;
  results?: unknown;
  Msg?: string;
  http?: number;
  body?: string;
  delayMs?: number;
  drop?: Drop;
  times: number;
};

type SeenRequest = {
  method: string;
  path: string;
  query: { [name: string]: string };
  headers: IncomingHttpHeaders;
  body: unknown;
  /** Whose token the request carried: the header itself is hidden. */
  signedBy: "app" | "other" | null;
  at: number;
};

const secrets = new Set([
  "checkCode",
  "deviceToken",
  "newPassword",
  "oldPassword",
  "password",
  "socialID",
  "token",
]);

const mostRequests = 10_000;

/** Lets a test see what the app sent, and change what it is answered. */
export class TestControls {
  private requests: SeenRequest[] = [];
  private changes: Change[] = [];

  constructor(private readonly resetData: () => void) {}

  readonly routes: Route<unknown>[] = [
    post("/reset", {}, () => {
      this.resetData();
      this.requests = [];
      this.changes = [];
      return {};
    }),

    get("/requests", () => this.requests),

    post(
      "/next",
      {
        path: text,
        status: optional(number),
        results: anything,
        Msg: optional(text),
        http: optional(number),
        body: optional(text),
        delayMs: optional(number),
        drop: optional(oneOf("cut", "hang")),
        times: optional(number),
      },
      ({ body }) => {
        this.changes.push({ ...body, times: body.times ?? 1 });
        return {};
      },
    ),
  ];

  record(
    { method, path, query, body, form, bearer }: IncomingCall,
    headers: IncomingHttpHeaders,
    at: number,
  ) {
    this.requests.push({
      method,
      path,
      query: Object.fromEntries(query),
      headers: { ...headers, ...(bearer && { authorization: "Bearer ***" }) },
      body: form ? fieldsOf(form) : readableBody(body),
      signedBy: !bearer ? null : bearer === settings.apiBearerToken ? "app" : "other",
      at,
    });
    if (this.requests.length > mostRequests) this.requests.shift();
  }

  /** The change that waits for a request to this path. Each request uses up one of its times. */
  takeChange(path: string): Change | undefined {
    const change = this.changes.find(
      (one) => one.path === path || `/api/app${one.path}` === path,
    );
    if (change && --change.times === 0) {
      this.changes = this.changes.filter((one) => one !== change);
    }
    return change;
  }
}

/** The answer that a change puts in place of the service's own, or null to let that stand. */
export function replyOf({ status, results, Msg, http, body }: Change): Reply | null {
  if (body !== undefined)
    return { http: http ?? 200, content: Buffer.from(body, "base64") };
  if (status !== undefined || results !== undefined || Msg !== undefined) {
    return json({ status: status ?? 200, results: results ?? null, Msg }, http);
  }
  return http === undefined ? null : { http };
}

/** In the order in which they were sent. */
const fieldsOf = (form: FormData) =>
  [...form].map(([name, value]) => [
    name,
    typeof value === "string" ? value : `${value.type}, ${value.size} bytes`,
  ]);

/** Anything but JSON is only named by its size. */
function readableBody(body: Buffer): unknown {
  if (body.length === 0) return null;
  try {
    return hideSecrets(JSON.parse(body.toString("utf8")));
  } catch {
    return `${body.length} bytes`;
  }
}

function hideSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(hideSecrets);
  if (typeof value !== "object" || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [
      name,
      secrets.has(name) && inner ? "***" : hideSecrets(inner),
    ]),
  );
}
