import { BadRequest, parseJson } from "./body";
import type { IncomingCall } from "./call";
import { object, type Read } from "./fields";

type Call<Body> = Omit<IncomingCall, "method" | "path" | "body" | "form"> & {
  /** Parts of the path: `/book/:code` gives `params.code`. */
  params: { [name: string]: string };
  body: Body;
};

export type Handle<Body, Result> = (call: Call<Body>) => Result | Promise<Result>;

export type Route<Result> = {
  method: "GET" | "POST";
  path: string;
  answer: (call: Call<Buffer> & Pick<IncomingCall, "form">) => Result | Promise<Result>;
};

export const get = <Result>(
  path: string,
  handle: Handle<undefined, Result>,
): Route<Result> => ({
  method: "GET",
  path,
  answer: (call) => handle({ ...call, body: undefined }),
});

/** The fields say what the body must hold; the handler then gets them with their types. */
export const post = <Result, Body extends { [name: string]: unknown }>(
  path: string,
  fields: { [Name in keyof Body]: Read<Body[Name]> },
  handle: Handle<Body, Result>,
): Route<Result> => ({
  method: "POST",
  path,
  answer: (call) => {
    const body = object<Body>(fields)(parseJson(call.body), "The body");
    return handle({ ...call, body });
  },
});

/** Like `post`, for a multipart form. What stands under a name that ends in "[]" is a list. */
export const postForm = <Result, Body extends { [name: string]: unknown }>(
  path: string,
  fields: { [Name in keyof Body]: Read<Body[Name]> },
  handle: Handle<Body, Result>,
): Route<Result> => ({
  method: "POST",
  path,
  answer: ({ form, ...call }) => {
    const given = [...new Set(form?.keys())].map((name) => [
      name,
      name.endsWith("[]") ? form?.getAll(name) : form?.get(name),
    ]);
    const body = object<Body>(fields)(Object.fromEntries(given), "The form");
    return handle({ ...call, body });
  },
});

/** The route that a call asks for, ready to answer it. */
export function findRoute<Result, Kind extends Route<Result>>(
  routes: readonly (Kind & Route<Result>)[],
  call: IncomingCall,
): { route: Kind; answer: () => Result | Promise<Result> } | null {
  for (const route of routes) {
    const params = route.method === call.method && matchPath(route.path, call.path);
    if (params) return { route, answer: () => route.answer({ ...call, params }) };
  }
  return null;
}

function matchPath(pattern: string, path: string): { [name: string]: string } | null {
  const [wanted, given] = [pattern.split("/"), path.split("/")];
  if (wanted.length !== given.length) return null;

  const params: { [name: string]: string } = {};
  for (const [index, part] of wanted.entries()) {
    if (part.startsWith(":")) params[part.slice(1)] = decode(given[index]);
    else if (part !== given[index]) return null;
  }
  return params;
}

export function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    throw new BadRequest("The address is not well encoded");
  }
}
