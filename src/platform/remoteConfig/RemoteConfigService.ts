/*
 * Starts the remote config and hands out its values. `init` has to run first: it sets the fetch
 * interval and the brand's defaults before it fetches, so that the getters have something to
 * return if the fetch fails. The getters read what `remoteConfig` holds at that moment and never
 * wait for a fetch.
 */
import { brandSelect } from '@/environments/brand';

import { remoteConfig } from './remoteConfig';

/**
 * 300,000 ms are five minutes, within which a repeated fetch is skipped.
 */
export const DefaultSettings = { minimumFetchIntervalMillis: 300_000 };

const crashReporterDefaults = {
  sentryStart: false,
  sentryConfigs: {
    enabledLogs: false,
    attachStacktrace: false,
    sampleRate: 0.25,
    maxBreadcrumbs: 50,
    enableAutoSessionTracking: true,
    debug: false,
  },
};
/**
 * Both brands refer to the same object, so a value that should differ for one of them needs a copy
 * first.
 */
export const RU_SENTRY_CONFIGS = crashReporterDefaults;
export const KE_SENTRY_CONFIGS = crashReporterDefaults;
export const DefaultConfigs = brandSelect({ ru: RU_SENTRY_CONFIGS, ke: KE_SENTRY_CONFIGS });

/** Remote config: switches and values that can change without a release. Never rejects or throws. */
export class RemoteConfigService {
  static async init() {
    try {
      await remoteConfig.setSettings(DefaultSettings);
      await remoteConfig.setDefaults(DefaultConfigs);
    } catch (error) {
      console.log('Não foi possível iniciar o Remote Config', error);
      // Skips the fetch as well; `fetchAndActivate` can still be called later.
      return;
    }
    await RemoteConfigService.fetchAndActivate();
  }

  static async fetchAndActivate() {
    try {
      console.log(
        (await remoteConfig.fetchAndActivate())
          ? '[REMOTE_CONFIG] - Configurações atualizadas com sucesso.'
          : '[REMOTE_CONFIG] - Configurações locais já estão atualizadas.',
      );
    } catch (error) {
      console.log('[REMOTE_CONFIG] - Ocorreu um erro ao tentar atualizar as Configurações: ', error);
    }
  }

  static getAll() {
    return remoteConfig.getAll();
  }

  static getValue(key: string) {
    // The value is read when `asString` or `asBoolean` is called, so a result that is kept follows
    // later fetches.
    return { asString: () => remoteConfig.getString(key), asBoolean: () => remoteConfig.getBoolean(key) };
  }

  static getString(key: string) {
    return remoteConfig.getString(key);
  }

  static getBoolean(key: string) {
    return remoteConfig.getBoolean(key);
  }

  /** Returns the parsed JSON value; an empty object if it is missing or invalid. */
  static getJson<T extends object>(key: string): Partial<T> {
    const text = remoteConfig.getString(key);
    // A missing key gives an empty text, so the two can't be told apart here.
    if (!text) {
      console.log('[REMOTE_CONNFIG] - Nenhum valor encontrado para flag :', key);
      return {};
    }
    try {
      const value: unknown = JSON.parse(text);
      // Texts such as `5` or `null` are valid JSON but have no properties to read, so they are
      // treated like broken ones.
      if (value && typeof value === 'object') return value as Partial<T>;
    } catch {
      // Logged below.
    }
    console.log(`[REMOTE_CONFIG] - A flag: ${key} não é um JSON.`);
    return {};
  }
}
