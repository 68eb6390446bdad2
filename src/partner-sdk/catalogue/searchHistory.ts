/*
 * Keeps the searched terms in `partnerStorage` and mirrors them in React state. `add`, `remove`
 * and `clear` all go through `change`, which reads the stored list, applies a function to it, then
 * updates the state and writes the result back.
 */
import { useCallback, useEffect, useState } from 'react';

import { partnerStorage } from '../services/partnerStorage';

export interface SearchedText {
  /** Time of the search in milliseconds; also identifies the entry. */
  readonly timestamp: number;
  readonly text: string;
}

const KEY = '@SearchabledTexts';

async function read(): Promise<readonly SearchedText[]> {
  try {
    const stored: unknown = JSON.parse((await partnerStorage.get(KEY)) ?? '[]');
    // Valid JSON that isn't an array counts as an empty history; the entries themselves aren't
    // checked.
    return Array.isArray(stored) ? (stored as SearchedText[]) : [];
  } catch {
    return [];
  }
}

/** Search history, oldest entry first. */
export function useSearchHistory() {
  const [history, setHistory] = useState<readonly SearchedText[]>([]);
  const change = useCallback(async (next: (before: readonly SearchedText[]) => readonly SearchedText[]) => {
    // Starts from storage rather than from `history`, which is still empty until the first read
    // finishes.
    const changed = next(await read());
    setHistory(changed);
    // A failed write is swallowed, so the new list then lasts only as long as this state.
    await partnerStorage.set(KEY, JSON.stringify(changed)).catch(() => {});
  }, []);
  useEffect(() => void read().then(setHistory), []);

  return {
    history,
    add: useCallback(
      (text: string) =>
        change((before) =>
          !text || before.some((one) => one.text === text) ? before : [...before, { timestamp: Date.now(), text }],
        ),
      [change],
    ),
    remove: useCallback(
      (timestamp: number) => change((before) => before.filter((one) => one.timestamp !== timestamp)),
      [change],
    ),
    clear: useCallback(() => change(() => []), [change]),
  };
}
