export type Provider = "Google" | "Facebook" | "Apple";

export type ProviderAnswer =
  | {
      kind: "signedIn";
      /** The provider's id of the learner. */
      id: string;
      /** Not told by Facebook. */
      email?: string;
    }
  | { kind: "cancelled" }
  /** The phone lacks the services that Google's sign-in needs. */
  | { kind: "noPlayServices" };
