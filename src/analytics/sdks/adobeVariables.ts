import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { dayjs } from '@/utils/dayjs';

import { pageName, pageType } from './adobePages';
import type { Enrichment } from './createSdkDispatcher';

/** Whether the text is an id, which excludes "undefined", "null" and "0". */
const isId = (text: string) => Boolean(Number.parseInt(text, 10));

/** Returns the fields for page, customer and device, which most actions include. */
export function mapCommonVariables(payload: Enrichment & { readonly userId?: unknown }) {
  const { currentRoute, previousRoute, cliente_id, bpartner } = payload;
  return {
    'p.pageName': pageName(currentRoute),
    'p.previousPage': pageName(previousRoute),
    'p.pageType': pageType(currentRoute),
    'u.userIDEcom': isId(cliente_id) ? cliente_id : '',
    'u.userID': isId(bpartner) ? bpartner : payload.userId,
    'u.deviceID': deviceInfo.deviceId,
    timestamp: dayjs().format(ZOVDateFormatEnum.DATE_YYYYMMDDTHHmmss),
    'app.versionCode': deviceInfo.buildVersion,
    'app.versionNumber': deviceInfo.appVersion,
  };
}
