import { AppSettingsService } from '@/core/appSettings/AppSettingsService';

import { preloadFirstScreens } from './preloadFirstScreens';
import { prepareTheme } from './prepareTheme';

const service = new AppSettingsService();

/** Prefetches settings, themes and the first screens' code while the rest of the app loads. */
export function prefetchStart() {
  const steps = [
    () => service.fetchSettings(true),
    () => service.fetchAppThemes(true),
    prepareTheme,
    preloadFirstScreens,
  ];
  // Each prefetched value is fetched again by its consumer if this fails.
  for (const step of steps) step().catch(() => {});
}
