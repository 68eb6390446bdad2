import { AppSettingsService } from '@/core/appSettings/AppSettingsService';

import { preloadFirstScreens } from './preloadFirstScreens';
import { prepareTheme } from './prepareTheme';

const service = new AppSettingsService();

/** Sends for what decides about the first screen, so that it is on its way while the rest of the app loads. */
export function askAhead() {
  const steps = [
    () => service.fetchSettings(true),
    () => service.fetchAppThemes(true),
    prepareTheme,
    preloadFirstScreens,
  ];
  // Whoever needs an answer that did not come asks again.
  for (const step of steps) step().catch(() => {});
}
