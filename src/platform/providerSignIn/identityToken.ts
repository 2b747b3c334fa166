/** The address that an identity token names. The service is who checks its signature. */
export function emailInToken(token: string): string | undefined {
  const payload = token.split(".")[1].replaceAll("-", "+").replaceAll("_", "/");
  const { email } = JSON.parse(atob(payload)) as { email?: string };
  return email;
}
