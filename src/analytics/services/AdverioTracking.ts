import settings from '#settings';
import { API } from '@/core/http/API';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { tagManager } from '@/platform/tagManager/tagManager';

const { SCREEN } = ECOM_STACK;

const routeTypes: Readonly<Record<string, string>> = {
  [SCREEN.RESULT]: 'SEARCH',
  [SCREEN.SEARCH]: 'SEARCH',
  [SCREEN.PRODUCT_DETAIL]: 'PRODUCT',
  [SCREEN.PRODUCTS_LIST]: 'LIST_PRODUCT',
};

const ROUTES = 'routes';
const EVENT = 'main';

interface Routes {
  readonly previousRoute?: string;
  readonly currentRoute?: string;
}

export interface AdverioEvent {
  readonly type: string;
  /** The page of the web shop that the event belongs to. */
  readonly url: string;
  /** Whether it happened on the current route, and not on the one before. */
  readonly isCurrent?: boolean | undefined;
  readonly data: object;
}

/** The group's retail media. Nothing happens before `init`. */
export class AdverioTracking {
  /** The start sequence runs again after each sign-in; what is known of the routes stays. */
  static init() {
    if (tagManager.isConfigured) return;
    const { ADVERIO_PARTNER_ID: partnerId } = settings;
    tagManager.configure({ partnerId, hasConsentManagement: false, storage: new Map() });
  }

  /** The search screen only leads to its results: the route before them is the one that the search began on. */
  static onPageChange(previousRoute: string, currentRoute: string) {
    tagManager.set(ROUTES, { ...(previousRoute === SCREEN.SEARCH ? {} : { previousRoute }), currentRoute });
  }

  static getStorageRoute = (): Routes => tagManager.get(ROUTES);
  static getStoragePageId = () => tagManager.pageId;

  static updatePageId() {
    tagManager.startPage();
  }

  static sendEvent({ type, url, data, isCurrent }: AdverioEvent) {
    const { currentRoute = '', previousRoute = '' } = AdverioTracking.getStorageRoute();
    tagManager.clear(EVENT);
    tagManager.set(EVENT, {
      type,
      url,
      device: `APP_${deviceInfo.os.toUpperCase()}`,
      ...data,
      originType: routeTypes[isCurrent ? currentRoute : previousRoute],
    });
    tagManager.send(API.ADVERIO_TRACKING, EVENT);
  }
}
