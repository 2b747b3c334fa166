export * from "./connection";

/** Phones run one copy of the app: the store is ready at once. */
export async function claimDatabases(_onWait: () => void): Promise<void> {}
