/** A flat table from text key to text. */
export type Texts = Readonly<Record<string, string>>;
