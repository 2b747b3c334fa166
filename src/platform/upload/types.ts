/** A file on the phone. */
export type FormFile = { uri: string; type: string; name: string };

/** In the order in which they are sent. */
export type FormFields = [name: string, value: string | FormFile][];
