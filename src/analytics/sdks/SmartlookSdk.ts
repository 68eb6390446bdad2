import { smartlook } from '@/platform/smartlook/smartlook';

import type { Tracked } from './createSdkDispatcher';

export const SmartlookSdk = {
  defaultHandler: ({ event, payload }: Tracked) => smartlook.trackCustomEvent(event, payload),
};
