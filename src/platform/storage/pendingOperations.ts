import { keyValue } from './keyValue';
import { withWindowLock } from './otherWindows';

/** Upper limit for processing a request; the app itself waits half of it for the response. */
const LONGEST_REQUEST_MS = 60_000;

/** Whether a request sent at that time may still be processed. If the clock was set back since, nobody waits for it. */
export const isRecentlySent = (sentAt: number) => Math.abs(Date.now() - sentAt) < LONGEST_REQUEST_MS;

interface Entry {
  readonly customerId: string;
  readonly kind: string;
  readonly id: string;
  readonly operation: unknown;
}

const KEY = 'PENDING_OPERATIONS';

/** Rejects if the storage fails, so that a change doesn't replace entries that couldn't be read. */
async function read(): Promise<readonly Entry[]> {
  const text = await keyValue.getItem(KEY);
  try {
    return [...(JSON.parse(text ?? '[]') as readonly Entry[])];
  } catch {
    return [];
  }
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes run in order, since each writes all entries. Ignores a full storage, which must not prevent a payment. */
function change(edit: (entries: readonly Entry[]) => readonly Entry[]) {
  const write = async () => keyValue.setItem(KEY, JSON.stringify(edit(await read())));
  lastChange = lastChange.then(() => withWindowLock(KEY, write)).catch(() => {});
  return lastChange;
}

/**
 * Returns the device's record of one kind of operation: orders, payments and redeems that were sent and have no outcome
 * yet. Without it a customer who restarts the app finds no trace of them, and pays twice. Each customer has a record of
 * their own, which outlasts a lost session, but not a sign-out.
 */
export function pendingOperations<T>(kind: string, getCustomerId: () => string | Promise<string>) {
  const isOf = (customerId: string, id?: string) => (entry: Entry) =>
    entry.kind === kind && entry.customerId === customerId && (id === undefined || entry.id === id);
  return {
    /** Returns the operations by id, the latest last. */
    async restore(): Promise<ReadonlyMap<string, T>> {
      const isOwn = isOf(await getCustomerId());
      await lastChange;
      const entries = await read().catch(() => []);
      return new Map(entries.filter(isOwn).map(({ id, operation }) => [id, operation as T]));
    },
    async save(id: string, operation: T) {
      const customerId = await getCustomerId();
      const isSame = isOf(customerId, id);
      await change((entries) => [...entries.filter((entry) => !isSame(entry)), { customerId, kind, id, operation }]);
    },
    async remove(id: string) {
      const isSame = isOf(await getCustomerId(), id);
      await change((entries) => entries.filter((entry) => !isSame(entry)));
    },
  };
}

/** Removes the operations of the customer who signs out. Another customer, whose session was lost, finds theirs again. */
export const removePendingOperations = (isOwn: (entry: Pick<Entry, 'customerId' | 'kind'>) => boolean) =>
  change((entries) => entries.filter((entry) => !isOwn(entry)));
