import settings from '#settings';
import { crashReporter } from '@/platform/crashReporter/crashReporter';

import type { HostParams } from '../../providers/ParamsProvider';

const FRESH_SECONDS = 3600;
const whenMissing = { message: 'Sistema temporariamente indisponível', title: 'Ops' };

/** Starts what the programme's own app reports its faults to, and loads the texts that the company changes. */
export function startServices({ remoteConfig }: Partial<Pick<HostParams, 'remoteConfig'>>) {
  crashReporter.start({ dsn: settings.ORBY_DSN, environment: settings.ENV_ORBY });
  const load = async () => {
    await remoteConfig?.setDefaults(whenMissing);
    await remoteConfig?.fetch(FRESH_SECONDS);
    await remoteConfig?.activate();
  };
  // Without an answer the defaults hold.
  load().catch(() => {});
}

/** A report of a fault names the page on which it happened. */
export const tagScreen = (name: string) => crashReporter.setTag('current_screen', name);
