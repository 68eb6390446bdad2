import type { RootState } from '@/core/state';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { checkUpdateNecessity } from '@/utils/checkUpdateNecessity';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** The newest version that customers must replace. */
    readonly 'version:android'?: string;
    readonly 'version:ios'?: string;
    readonly 'version:web'?: string;
  }
}

/** Whether the settings name this version of the app, or a later one, as too old. */
export function selectIsUpdateRequired({ app }: RootState) {
  const lastOutdated = app.settings?.[`version:${deviceInfo.os}`];
  return typeof lastOutdated === 'string' && lastOutdated !== '' && checkUpdateNecessity(lastOutdated);
}
