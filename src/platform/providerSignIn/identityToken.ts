/** The address that an identity token names. It proves nothing: the signature isn't checked. */
export function emailInToken(token: string): string | undefined {
  const payload = token.split(".")[1].replaceAll("-", "+").replaceAll("_", "/");
  const { email } = JSON.parse(atob(payload)) as { email?: string };
  return email;
}
