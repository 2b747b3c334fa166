/** The browser's console holds what went wrong; nothing is sent from here. */
export function recordError(_error: unknown, _stack?: string) {}

export async function setCrashUser(_id: string) {}
