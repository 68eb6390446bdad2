import { hideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';

import { requestReceiveNotifications } from '@/core/device/permissions';
import { SentryService } from '@/core/reporting/SentryService';
import { OMSToggleService } from '@/core/toggles/OMSToggleService';
import { loadFonts } from '@/theme/fonts';

import { prepareTheme } from './prepareTheme';

/** Each step on its own: one that fails stops no other. */
function startServices() {
  const steps: readonly (() => unknown)[] = [
    requestReceiveNotifications,
    loadFonts,
    () => prepareTheme().finally(() => hideAsync()),
    SentryService.init,
    OMSToggleService.init,
  ];
  for (const step of steps) {
    Promise.resolve()
      .then(step)
      .catch((error: unknown) => SentryService.captureException(error));
  }
}

/** Starts what the app needs from the phone and its vendors, once. */
export function AppStartupEffects() {
  useEffect(startServices, []);
  return null;
}
