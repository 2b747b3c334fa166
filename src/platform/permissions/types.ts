/** "blocked": the system won't ask again, only its settings can change the answer. */
export type Permission = "granted" | "denied" | "blocked";
