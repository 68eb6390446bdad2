import { useEffect, useState } from 'react';

import { dayjs } from '@/utils/dayjs';

const SECOND_MS = 1000;

const two = (value: number) => String(value).padStart(2, '0');

function write(leftMs: number) {
  const seconds = Math.max(0, Math.floor(leftMs / SECOND_MS));
  return [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60].map(two).join(':');
}

/** Counts down to a local date and time, "00:24:09". */
export function useTimeLeft(dateTime: string | undefined) {
  const [now, setNow] = useState(Date.now);
  const leftMs = dateTime ? dayjs(dateTime).valueOf() - now : 0;
  const isOver = leftMs < 0;

  useEffect(() => {
    if (isOver) return;
    // Just when the next second begins: the phone's own pauses must not add up.
    const timer = setTimeout(() => setNow(Date.now()), (leftMs % SECOND_MS) + 1);
    return () => clearTimeout(timer);
  }, [isOver, leftMs]);

  return { text: write(leftMs), isOver };
}
