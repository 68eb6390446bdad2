import { getText } from '@/core/getText';

/** Formats 95 seconds as "1:35". */
export const formatSeconds = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/**
 * Returns the time in words, rounded up to ten seconds, so that it isn't outdated before a screen reader has read it.
 */
export function spokenTime(seconds: number) {
  let minutes = Math.floor(seconds / 60);
  let rest = Math.ceil((seconds % 60) / 10) * 10;
  if (rest === 60 && minutes > 0) [minutes, rest] = [minutes + 1, 0];
  const spokenRest = `${rest} ${getText('common:second')}s`;
  if (minutes === 0) return spokenRest;
  return `${minutes} ${getText('common:minute')}${minutes === 1 ? '' : 's'} ${getText('common:and')} ${spokenRest}`;
}
