import dayjs from 'dayjs';

/** Whether a time of the form "YYYY-MM-DD HH:mm:ss" has passed. */
export const getExpireDate = (time: string) => dayjs().isAfter(dayjs(time));

/**
 * Converts the back-end's expiry (seconds from now, or a date-time) to a timestamp in milliseconds; null without one.
 */
export function toExpiryTimestamp(expiresIn: unknown): number | null {
  const text = String((expiresIn as string | number | null | undefined) ?? '').trim();
  if (/^\d+(\.\d+)?$/.test(text)) return Date.now() + Number(text) * 1000;
  const date = dayjs(text || null);
  return date.isValid() ? date.valueOf() : null;
}

/** Seconds until then, for cookies; 0 without an expiry. */
export const toLifetime = (expiresIn: unknown) =>
  Math.max(Math.round(((toExpiryTimestamp(expiresIn) ?? 0) - Date.now()) / 1000), 0);
