import { useState } from 'react';

import { useInterval } from '@/components/hooks/useInterval';
import { dayjs } from '@/utils/dayjs';

/** Short enough that no second is skipped or late. */
const REFRESH_INTERVAL_MS = 250;

const toTwoDigits = (value: number) => String(value).padStart(2, '0');

const formatDuration = (seconds: number) =>
  [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60].map(toTwoDigits).join(':');

/** Counts down to a local date-time, as "00:24:09". */
export function useTimeLeft(dateTime: string | undefined) {
  // Computed from the clock each time, so that delayed timers don't add up. Below 0 the time has come.
  const secondsLeft = () => (dateTime ? Math.max(-1, Math.floor((dayjs(dateTime).valueOf() - Date.now()) / 1000)) : 0);
  const [seconds, setSeconds] = useState(secondsLeft);
  useInterval(() => setSeconds(secondsLeft()), REFRESH_INTERVAL_MS);
  return { text: formatDuration(Math.max(0, seconds)), isOver: seconds < 0 };
}
