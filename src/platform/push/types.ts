export type PushMessage = { data: Record<string, string> };
