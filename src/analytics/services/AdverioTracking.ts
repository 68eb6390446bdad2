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
  /** Address of the matching page in the web shop. */
  readonly url: string;
  /** Whether the event belongs to the current route, or else to the previous one. */
  readonly isCurrent?: boolean | undefined;
  readonly data: object;
}

/** The group's retail media service. Requires `init`. */
export class AdverioTracking {
  /** Does nothing when called again, as after each sign-in, and so keeps the route history. */
  static init() {
    if (tagManager.isConfigured) return;
    const { ADVERIO_PARTNER_ID: partnerId } = settings;
    tagManager.configure({ partnerId, hasConsentManagement: false, storage: new Map() });
  }

  /** Skips the search screen as a previous route: the route before it is where the search started. */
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
