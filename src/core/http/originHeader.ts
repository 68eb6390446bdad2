import { deviceInfo } from '@/platform/device/deviceInfo';

import { API } from './API';

/** Names the app as the sender. A browser sets this header itself and refuses any other. */
export const originHeader: Readonly<Record<string, string>> = deviceInfo.os === 'web' ? {} : { Origin: API.APP_ORIGIN };
