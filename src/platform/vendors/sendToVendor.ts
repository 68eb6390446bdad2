import settings from '#settings';

interface Sent {
  readonly time: string;
  readonly event: string;
  readonly payload: unknown;
}

const MOST_WAITING = 500;
const MOST_AT_ONCE = 50;
const [FIRST_PAUSE_MS, LONGEST_PAUSE_MS] = [1000, 60_000];

const waiting = new Map<string, Sent[]>();
let timer: ReturnType<typeof setTimeout> | undefined;
let pauseMs = FIRST_PAUSE_MS;

/**
 * Sends an event that a vendor's SDK would report: deferred, in batches and with retries. While the phone is offline,
 * the oldest events are dropped first.
 */
export function sendToVendor(sdk: string, event: string, payload: unknown = null) {
  const events = waiting.get(sdk) ?? [];
  events.push({ time: new Date().toISOString(), event, payload });
  if (events.length > MOST_WAITING) events.shift();
  waiting.set(sdk, events);
  timer ??= setTimeout(() => void flushEvents(), pauseMs);
}

async function post(sdk: string, batch: readonly Sent[]) {
  const response = await fetch(`${settings.URL_VENDORS}/${sdk}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(batch),
  });
  // Only server errors are retried: a rejected batch would be rejected again.
  if (response.status >= 500) throw new Error(`${sdk}: ${response.status}`);
}

async function deliver(sdk: string, events: Sent[]) {
  const batch = events.splice(0, MOST_AT_ONCE);
  try {
    await post(sdk, batch);
  } catch (error) {
    events.unshift(...batch);
    events.splice(0, events.length - MOST_WAITING);
    throw error;
  }
  if (events.length === 0) waiting.delete(sdk);
}

let sending: Promise<void> | undefined;

/** Sends the queued events now, since the system may end an app in the background. */
export function flushEvents() {
  clearTimeout(timer);
  return (sending ??= flush().finally(() => {
    sending = undefined;
  }));
}

async function flush() {
  const results = await Promise.allSettled([...waiting].map(([sdk, events]) => deliver(sdk, events)));
  const hasFailed = results.some(({ status }) => status === 'rejected');
  pauseMs = hasFailed ? Math.min(pauseMs * 2, LONGEST_PAUSE_MS) : FIRST_PAUSE_MS;
  timer = waiting.size > 0 ? setTimeout(() => void flushEvents(), pauseMs) : undefined;
}
