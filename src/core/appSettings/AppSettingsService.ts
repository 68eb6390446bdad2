import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { isObject } from '@/utils/isObject';

import type { AppSettings, ThemeEntry } from './types';

const FETCH_TIMEOUT_MS = 10_000;

const pending = new Map<string, Promise<unknown>>();

/** The two files that steer the app from outside. */
export class AppSettingsService extends BaseService {
  async fetchSettings() {
    const file = await this.file<AppSettings>(API.APP_SETTINGS);
    if (!file || typeof file !== 'object' || Array.isArray(file)) throw new Error('the settings file is no object');
    return file;
  }

  async fetchAppThemes() {
    const file = await this.file<{ readonly themes?: readonly (ThemeEntry | null)[] }>(API.APP_THEMES);
    return { themes: Array.isArray(file?.themes) ? file.themes.filter(isObject) : [] };
  }

  /** The root component and the start sequence ask at nearly the same time: they share one request. */
  private file<T>(url: string) {
    const asked = pending.get(url) as Promise<T> | undefined;
    if (asked) return asked;
    // The time keeps every cache on the way from answering.
    const address = `${url}?${Date.now()}`;
    const request = this.noAuthenticationGet<T>(address, null, { useRawUrl: true, timeout: FETCH_TIMEOUT_MS });
    pending.set(url, request);
    return request.finally(() => pending.delete(url));
  }
}
