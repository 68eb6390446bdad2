import { deviceInfo } from '@/platform/device/deviceInfo';

import { API } from './API';

/** Identifies the app as the sender. Browsers set this header themselves and forbid changing it. */
export const originHeader: Readonly<Record<string, string>> = deviceInfo.os === 'web' ? {} : { Origin: API.APP_ORIGIN };
