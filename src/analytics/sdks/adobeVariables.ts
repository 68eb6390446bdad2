import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { dayjs } from '@/utils/dayjs';

import { pageName, pageType } from './adobePages';
import type { Enrichment } from './createSdkDispatcher';

/** "undefined", "null" and "0" count as no id. */
const isId = (text: string) => Boolean(Number.parseInt(text, 10));

/** The page, the customer and the device, which go with most actions. */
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
