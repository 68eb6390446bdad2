import type { RootState } from '@/core/state';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { checkUpdateNecessity } from '@/utils/checkUpdateNecessity';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** Latest version that is too old to use; empty if all versions work. */
    readonly 'version:android'?: string;
    readonly 'version:ios'?: string;
    readonly 'version:web'?: string;
  }
}

/** Whether this version of the app is too old to use. */
export function selectIsUpdateRequired({ app }: RootState) {
  const lastOutdated = app.settings?.[`version:${deviceInfo.os}`];
  return typeof lastOutdated === 'string' && lastOutdated !== '' && checkUpdateNecessity(lastOutdated);
}
