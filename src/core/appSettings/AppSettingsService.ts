import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { AppSettings, ThemeEntry } from './types';

const FETCH_TIMEOUT_MS = 10_000;

/** The two files that steer the app from outside. */
export class AppSettingsService extends BaseService {
  async fetchSettings() {
    const file = await this.file<AppSettings>(API.APP_SETTINGS);
    if (!file || typeof file !== 'object' || Array.isArray(file)) throw new Error('the settings file is no object');
    return file;
  }

  async fetchAppThemes() {
    const file = await this.file<{ readonly themes?: readonly ThemeEntry[] }>(API.APP_THEMES);
    return { themes: Array.isArray(file?.themes) ? (file.themes as readonly ThemeEntry[]) : [] };
  }

  // The time keeps every cache on the way from answering.
  private file<T>(url: string) {
    return this.noAuthenticationGet<T>(`${url}?${Date.now()}`, null, { useRawUrl: true, timeout: FETCH_TIMEOUT_MS });
  }
}
