import settings from '#settings';
import { deviceInfo } from '@/platform/device/deviceInfo';

/** Tells a page of the card company which version of the app shows it. */
export const withAppVersion = (address: string) =>
  `${address}${address.includes('?') ? '&' : '?'}appVersion=${deviceInfo.appVersion}`;

/** What the card company tells everybody. */
export const cardPage = () => withAppVersion(settings.URL_WEBVIEW_NUR);
