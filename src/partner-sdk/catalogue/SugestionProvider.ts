/*
 * Fetches suggestions and shares them through a provider. A failed request counts as one without
 * results, so callers need no error handling.
 */
import { useCallback, useRef, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { apiClient } from '../services/clients';
import { pruneNulls } from '../utils/pruneNulls';

export interface Sugestion {
  readonly attributes: Readonly<Partial<Record<string, string>>>;
}
interface SuggestionResponse {
  readonly resultsList?: { readonly records?: readonly Sugestion[] };
}

const MAX_SUGGESTIONS = 3;

/** Suggested prizes for the text being typed. */
export const [SugestionProvider, useSugestion] = createProvider(() => {
  const [sugestions, setSugestions] = useState<readonly Sugestion[]>([]);
  // Number of the newest request. It is a ref because a running request must read the current
  // value after its `await`, and changing it needs no render.
  const latest = useRef(0);

  const cleanSugestions = useCallback(() => {
    // Makes a request that is still running outdated, so its answer can't refill the cleared list.
    latest.current++;
    setSugestions([]);
  }, []);
  const getSugestion = useCallback(async (text: string) => {
    const request = ++latest.current;
    let found: readonly Sugestion[] = [];
    try {
      const path = `search/typehead?searchExpression=${encodeURIComponent(text)}&limit=${MAX_SUGGESTIONS}`;
      const { data } = await apiClient.get<SuggestionResponse | undefined>(path);
      // One without attributes can't be shown.
      found = (pruneNulls(data)?.resultsList?.records ?? []).filter(({ attributes }) => attributes);
    } catch {
      // The search works without suggestions.
    }
    // If 'fone' is request 1 and 'cafet' request 2, a late answer to 1 is dropped.
    if (request === latest.current) setSugestions(found.slice(0, MAX_SUGGESTIONS));
  }, []);
  return { sugestions, getSugestion, cleanSugestions };
});
