import { sendToVendor } from './sendToVendor';

const MOST_WAITING = 100;

/** Queues an SDK's events until it has started. */
export function createQueuedVendor(sdk: string) {
  let early: [event: string, payload: unknown][] | undefined = [];
  return {
    get isStarted() {
      return !early;
    },
    start() {
      const waiting = early ?? [];
      early = undefined;
      for (const [event, payload] of waiting) sendToVendor(sdk, event, payload);
    },
    send(event: string, payload: unknown) {
      if (!early) sendToVendor(sdk, event, payload);
      else if (early.length < MOST_WAITING) early.push([event, payload]);
    },
  };
}
