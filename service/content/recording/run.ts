import { execFileSync } from "node:child_process";

/** Runs a program to its end. What it has to say shows only when it fails. */
export const run = (program: string, ...options: string[]) =>
  execFileSync(program, options, { stdio: ["ignore", "ignore", "pipe"] });
