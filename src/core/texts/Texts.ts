/**
 * Maps text keys to texts. Declare tables with `satisfies Texts`, so that their keys are known: `export const
 * cartOldTexts = { … } satisfies Texts`
 */
export type Texts = Readonly<Record<string, string>>;
