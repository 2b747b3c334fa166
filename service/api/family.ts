import type { Reply } from "../http/reply";
import type { Route } from "../http/routes";
import type { Store } from "../store";

/** `Msg` is shown to the learner where the app has no words of its own. */
export type Answer = { status: number; results: unknown; Msg?: string };

export type ApiRoute = Route<Answer> & {
  /** Most paths stand under `/api/app`. */
  under?: "/api";
  /**
   * Whose token a call carries: the app's, unless this says otherwise. The family checks a member's
   * own.
   */
  signedBy?: "member" | "nobody";
};

/** What belongs together in the web service: its tables, its samples and its answers. */
export type Family = {
  tables: string;
  addSamples?: (store: Store) => void;
  routes: (store: Store, now: Clock) => ApiRoute[];
  /** HTML for a browser, at the root of the service. */
  pages?: (store: Store, now: Clock) => Route<string>[];
  /** Other files, at the root of the service. */
  files?: (store: Store) => Route<Reply>[];
  /** Stand under `/_test` and answer with any JSON. */
  testControls?: (store: Store, now: Clock) => Route<unknown>[];
};

/** Milliseconds since 1970; tests set it. */
export type Clock = () => number;

export const ok = (results: unknown = null): Answer => ({ status: 200, results });

/** Lists and pages lie one level deeper than records. */
export const okData = (data: unknown): Answer => ok({ data });

export const refuse = (status: number, Msg?: string): Answer => ({
  status,
  results: null,
  Msg,
});
