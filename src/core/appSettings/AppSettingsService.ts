import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { AppSettings, ThemeEntry } from './types';

/** A slow network may still deliver the files. The start waits less if it has persisted settings. */
const FETCH_TIMEOUT_MS = 30_000;

/** Maximum age at which the start uses a prefetched response. */
const FRESH_MS = 5000;

const early = new Map<string, { readonly request: Promise<unknown>; readonly askedAt: number }>();

/** Loads the settings and theme files. The start takes over requests that were prefetched. */
export class AppSettingsService extends BaseService {
  async fetchSettings(isEarly = false) {
    const file = await this.file<AppSettings>(API.APP_SETTINGS, isEarly);
    if (!file || typeof file !== 'object' || Array.isArray(file)) throw new Error('the settings file is no object');
    return file;
  }

  async fetchAppThemes(isEarly = false) {
    const file = await this.file<{ readonly themes?: readonly ThemeEntry[] }>(API.APP_THEMES, isEarly);
    return { themes: Array.isArray(file?.themes) ? file.themes : [] };
  }

  private file<T>(url: string, isEarly: boolean): Promise<T> {
    const known = early.get(url);
    if (!isEarly) early.delete(url);
    if (known && Date.now() - known.askedAt < FRESH_MS) return known.request as Promise<T>;
    // Bypasses all caches.
    const address = `${url}?${Date.now()}`;
    const request = this.noAuthenticationGet<T>(address, null, { useRawUrl: true, timeout: FETCH_TIMEOUT_MS });
    if (isEarly) {
      early.set(url, { request, askedAt: Date.now() });
      request.catch(() => early.delete(url));
    }
    return request;
  }
}
