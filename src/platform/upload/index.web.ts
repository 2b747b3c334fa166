import { post } from "./post";
import type { FormFields } from "./types";

export async function sendForm(address: string, fields: FormFields): Promise<unknown> {
  const form = new FormData();
  for (const [field, value] of fields) {
    if (typeof value === "string") {
      form.append(field, value);
    } else {
      const content = await (await fetch(value.uri)).blob();
      form.append(field, new Blob([content], { type: value.type }), value.name);
    }
  }
  return post(address, form);
}
