import settings from '#settings';
import { crashReporter } from '@/platform/crashReporter/crashReporter';

import type { HostParams } from '../../providers/ParamsProvider';

const FRESH_SECONDS = 3600;
const whenMissing = { message: 'Sistema temporariamente indisponível', title: 'Ops' };

/** Starts crash reporting and loads the remote configuration of the standalone app. */
export function startServices({ remoteConfig }: Partial<Pick<HostParams, 'remoteConfig'>>) {
  crashReporter.start({ dsn: settings.ORBY_DSN, environment: settings.ENV_ORBY });
  const load = async () => {
    await remoteConfig?.setDefaults(whenMissing);
    await remoteConfig?.fetch(FRESH_SECONDS);
    await remoteConfig?.activate();
  };
  // The defaults apply if the request fails.
  load().catch(() => {});
}

/** Adds the current page to crash reports. */
export const tagScreen = (name: string) => crashReporter.setTag('current_screen', name);
