import type { Store } from 'redux';

import { reportHandled } from '@/core/http/reportHandled';
import { type KeyValue, keyValue } from '@/platform/storage/keyValue';

/** Dispatched with the persisted slices. Reducers may reset parts of theirs. */
export const RESTORED = '@@persistence/RESTORED';

const ROOT = 'root';
const WRITE_PAUSE_MS = 300;

type Slices = Record<string, unknown>;
/** Field names by slice. */
export type PersistedFields = Readonly<Record<string, readonly string[]>>;

const isRecord = (value: unknown): value is Slices =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Whether a stored value has the type that reducers rely on: lists and objects must match, other initial values accept
 * anything.
 */
const isSameKind = (fresh: unknown, stored: unknown) =>
  Array.isArray(fresh) ? Array.isArray(stored) : !isRecord(fresh) || isRecord(stored);

const pickFields = (slice: unknown, fields?: readonly string[]) =>
  fields && isRecord(slice)
    ? Object.fromEntries(fields.filter((field) => field in slice).map((field) => [field, slice[field]]))
    : slice;

/** Whether the persisted fields of a slice are unchanged. */
function isUnchanged(slice: unknown, written: unknown) {
  if (slice === written) return true;
  if (!isRecord(slice) || !isRecord(written)) return false;
  const names = Object.keys(slice);
  return names.length === Object.keys(written).length && names.every((name) => Object.is(slice[name], written[name]));
}

/**
 * Reads the persisted slices with these names. An unreadable slice is left out, and missing fields get their initial
 * values.
 */
export async function readPersisted(
  names: readonly string[],
  initial: object,
  fields: PersistedFields = {},
  storage: KeyValue = keyValue,
) {
  const restored: Slices = {};
  try {
    const stored: unknown = JSON.parse((await storage.getItem(ROOT)) ?? '{}');
    for (const name of names) {
      const slice =
        isRecord(stored) && Object.hasOwn(stored, name) ? pickFields(stored[name], fields[name]) : undefined;
      const fresh = (initial as Slices)[name];
      if (!isRecord(slice) || !isRecord(fresh)) continue;
      const sound = Object.entries(slice).filter(([field, value]) => isSameKind(fresh[field], value));
      restored[name] = { ...fresh, ...Object.fromEntries(sound) };
    }
  } catch (error) {
    // Unreadable storage is treated as empty.
    reportHandled(error, 'stored state');
  }
  return restored;
}

/** Persists the named slices after changes, batched. `flush` writes pending changes immediately. */
export function persist(
  store: Store<object>,
  names: readonly string[],
  fields: PersistedFields = {},
  storage: KeyValue = keyValue,
) {
  let written = pick(store.getState());
  let timer: ReturnType<typeof setTimeout> | undefined;

  function pick(state: object) {
    return names
      .filter((name) => name in state)
      .map((name) => [name, pickFields((state as Slices)[name], fields[name])] as const);
  }
  async function flush() {
    clearTimeout(timer);
    timer = undefined;
    const slices = pick(store.getState());
    if (slices.every(([, slice], i) => isUnchanged(slice, written[i]?.[1]))) return;
    written = slices;
    await storage.setItem(ROOT, JSON.stringify(Object.fromEntries(slices)));
  }
  const unsubscribe = store.subscribe(() => {
    timer ??= setTimeout(
      () => void flush().catch((error: unknown) => reportHandled(error, 'storing the state')),
      WRITE_PAUSE_MS,
    );
  });
  return {
    flush,
    stop() {
      clearTimeout(timer);
      unsubscribe();
    },
  };
}
