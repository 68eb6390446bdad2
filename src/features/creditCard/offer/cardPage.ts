import settings from '#settings';
import { deviceInfo } from '@/platform/device/deviceInfo';

/** Adds the app's version, which the pages of the card company expect. */
export const withAppVersion = (address: string) =>
  `${address}${address.includes('?') ? '&' : '?'}appVersion=${deviceInfo.appVersion}`;

/** Public page about the card. */
export const cardPage = () => withAppVersion(settings.URL_WEBVIEW_NUR);
