/*
 * Keeps the configuration as texts in two layers, where `active`, from storage or the last fetch,
 * wins over `defaults`. `setSettings` should come before the first fetch, since it restores the
 * stored values that a fetch is compared with.
 */
import settings from '#settings';

import { keyValue } from '../storage/keyValue';

type Values = Readonly<Record<string, string>>;

const STORED = 'remoteConfig';
const FETCH_TIMEOUT_MS = 10_000;

let minimumFetchIntervalMs = 0;
let defaults: Values = {};
let active: Values = {};
let fetchedAt = 0;

/**
 * Turns other values into JSON, so `true` becomes 'true', which `getBoolean` recognizes, and 0.25
 * becomes '0.25'.
 */
const toTexts = (values: object): Values =>
  Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );

/** Named texts that can change without a release. The values fetched last are cached for the next start. */
export const remoteConfig = {
  async setSettings(options: { readonly minimumFetchIntervalMillis: number }) {
    minimumFetchIntervalMs = options.minimumFetchIntervalMillis;
    const stored = await keyValue.getItem(STORED);
    try {
      // The current values come last, so that any fetched during the reading win over the stored
      // ones.
      active = { ...toTexts(JSON.parse(stored ?? '{}') as object), ...active };
    } catch {
      await keyValue.removeItem(STORED);
    }
  },

  setDefaults(values: object) {
    defaults = toTexts(values);
    return Promise.resolve();
  },

  /** Resolves to whether the values have changed. */
  async fetchAndActivate() {
    // `fetchedAt` is 0 until a fetch succeeds, so the first call always goes to the network, and a
    // failed one can be repeated at once.
    if (fetchedAt && Date.now() - fetchedAt < minimumFetchIntervalMs) return false;
    const response = await fetch(settings.URL_REMOTE_CONFIG, { signal: AbortSignal.timeout(FETCH_TIMEOUT_MS) });
    if (!response.ok) throw new Error(`remote configuration: ${response.status}`);
    const values = toTexts((await response.json()) as object);
    fetchedAt = Date.now();
    const text = JSON.stringify(values);
    // Compares the order of the keys too: the same values in another order count as a change.
    if (text === JSON.stringify(active)) return false;
    active = values;
    await keyValue.setItem(STORED, text);
    return true;
  },

  getAll: (): Values => ({ ...defaults, ...active }),
  // An empty text in `active` still wins over the default, since `??` passes over only null and
  // undefined.
  getString: (key: string) => active[key] ?? defaults[key] ?? '',
  getBoolean: (key: string) => /^(1|true|t|yes|y|on)$/i.test(active[key] ?? defaults[key] ?? ''),
};
