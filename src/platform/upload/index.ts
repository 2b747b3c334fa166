import { post } from "./post";
import type { FormFields } from "./types";

/** Sends a multipart form. Fails without a readable answer. */
export async function sendForm(address: string, fields: FormFields): Promise<unknown> {
  const form = new FormData();
  for (const [name, value] of fields) {
    // Phones read a file by its address.
    form.append(name, value as string);
  }
  return post(address, form);
}
