/** A flat table from text key to text: `export const cartOldTexts = { … } satisfies Texts`, so that its keys are known. */
export type Texts = Readonly<Record<string, string>>;
