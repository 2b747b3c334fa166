import type { IncomingMessage, ServerResponse } from "node:http";

const thisMachine = /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** Lets the browser build of the app read the answers, wherever it runs on this machine. */
export function allowBrowsers(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  response.setHeader("Vary", "Origin");
  if (!origin || !thisMachine.test(origin)) return;
  response.setHeader("Access-Control-Allow-Origin", origin);
  response.setHeader(
    "Access-Control-Allow-Headers",
    "Authorization, Accept, Content-Type",
  );
  response.setHeader("Access-Control-Allow-Methods", "GET, POST");
  response.setHeader("Access-Control-Max-Age", "600");
}
