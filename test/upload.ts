import type { FormFields } from "@/platform/upload/types";

/** Sends forms from Node, which lacks the requests of phones and browsers. Files are "data:" addresses. */
export async function sendForm(address: string, fields: FormFields): Promise<unknown> {
  const form = new FormData();
  for (const [field, value] of fields) {
    if (typeof value === "string") form.append(field, value);
    else form.append(field, await (await fetch(value.uri)).blob(), value.name);
  }
  return (await fetch(address, { method: "POST", body: form })).json();
}
