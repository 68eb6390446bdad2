/*
 * Keeps the rows of one statement list in component state and asks the service for further pages.
 * The first request goes out from an effect on mount, the later ones through load, and the answers
 * pass through addPage, which drops rows that are already held.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { CashbackTransaction, Movements } from '../cashback';
import { CashbackService } from '../CashbackService';

const service = new CashbackService();
const PAGE_SIZE = 15;

/** Returns one list of the statement, loaded page by page. An empty page ends it. */
export function useMovements({ status, order }: Movements) {
  const [rows, setRows] = useState<readonly CashbackTransaction[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [isComplete, setComplete] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  // A ref changes at once, isLoading only with the next render, so a second call of load in
  // between is stopped.
  const isRunning = useRef(false);

  const fetchNextPage = () => {
    isRunning.current = true;
    // The page follows from the rows held: 0 rows ask for page 1, 15 for page 2, and 20 for page
    // 3, since ceil(20 / 15) is 2. A failure becomes undefined, which addPage can tell from an
    // empty page.
    return service
      .getTransactions(1 + Math.ceil(rows.length / PAGE_SIZE), status, PAGE_SIZE, order)
      .catch(() => undefined);
  };
  const addPage = (answer: unknown) => {
    isRunning.current = false;
    setLoading(false);
    setFailed(!answer);
    if (!answer) return;
    const known = new Set(rows.map(({ id }) => id));
    const more = Array.isArray(answer) ? (answer as typeof rows).filter(({ id }) => !known.has(id)) : [];
    setRows([...rows, ...more]);
    if (more.length === 0) setComplete(true);
  };

  // The first page loads with the screen, the others while the list is scrolled.
  const fetchFirstPage = useEffectEvent(fetchNextPage);
  const addFirstPage = useEffectEvent(addPage);
  useEffect(() => void fetchFirstPage().then((answer) => addFirstPage(answer)), []);
  const load = () => {
    if (isRunning.current) return;
    setLoading(true);
    setFailed(false);
    void fetchNextPage().then(addPage);
  };
  return { rows, isLoading, isComplete, hasFailed, load };
}
