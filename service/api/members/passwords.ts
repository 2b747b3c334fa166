import { randomBytes, scrypt, scryptSync, timingSafeEqual } from "node:crypto";
import { promisify } from "node:util";

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const keyLength = 32;

export const passwordLength = "密碼長度需為 8 至 20 個字元。";

export const isFitPassword = (password: string) =>
  password.trim().length >= 8 && password.trim().length <= 20;

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  return joined(salt, await derive(password.trim(), salt, keyLength));
}

export function hashPasswordNow(password: string): string {
  const salt = randomBytes(16);
  return joined(salt, scryptSync(password.trim(), salt, keyLength));
}

const joined = (...parts: Buffer[]) =>
  parts.map((part) => part.toString("base64")).join(":");

const nobodysHash = joined(Buffer.alloc(16), Buffer.alloc(keyLength));

/** Takes as long without a hash, so that the time does not tell which accounts exist. */
export async function matchesPassword(
  password: string,
  hash: string | null | undefined,
): Promise<boolean> {
  const [salt, key] = (hash ?? nobodysHash)
    .split(":")
    .map((part) => Buffer.from(part, "base64"));
  const given = await derive(password.trim(), salt, keyLength);
  return timingSafeEqual(given, key) && hash != null;
}
