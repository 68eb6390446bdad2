/** "wallet:cashback:title", unlike finished texts and addresses. */
const looksLikeKey = /^[a-z][\w-]*(:[\w-]+)+$/i;

/** Collects the keys that getText finds no text for. */
export const missingTexts = new Set<string>();

export const noteMissingText = (name: string) => {
  if (looksLikeKey.test(name)) missingTexts.add(name);
};
