/** Matches "wallet:cashback:title", but no finished text and no address. */
const looksLikeKey = /^[a-z][\w-]*(:[\w-]+)+$/i;

/** Keys for which getText found no text. */
export const missingTexts = new Set<string>();

export const noteMissingText = (name: string) => {
  if (looksLikeKey.test(name)) missingTexts.add(name);
};
