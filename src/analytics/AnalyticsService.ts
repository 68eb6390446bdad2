import { emitter } from '@/core/emitter';
import { ZOVAnalyticsEventsEnum } from '@/core/enums/ZOVAnalyticsEventsEnum';
import { ZOVAnalyticsSdksEnum } from '@/core/enums/ZOVAnalyticsSdksEnum';
import { AUTHORIZATION_NAME, getHeader } from '@/core/http/HttpClient';
import { SESSION_ENDED } from '@/core/http/token';
import { getCurrentRoute } from '@/core/navigation/navigate';

import type { DataOf, RouteRecord } from './EventData';
import { reportFailure } from './reportFailure';
import { routes, updateRoutesHistory } from './routeHistory';
import { clearAppsflyerCustomer, setAppsflyerCustomerId } from './sdks/appsflyerSetup';
import { withoutPersonalData } from './withoutPersonalData';

export interface AnalyticsCustomer {
  readonly id?: string | number | null;
  readonly bpartner?: string | null;
  readonly firstName?: string | null;
  readonly birthDate?: string | null;
}

interface Receivers {
  /** Id of a customer whose record hasn't loaded yet. */
  readonly customerId?: string | number | undefined;
  /** Sends the event to these SDKs only. */
  readonly sdks?: readonly ZOVAnalyticsSdksEnum[];
}

type Data = Readonly<Record<string, unknown>>;
type Options = Receivers & { readonly data?: Data };

/** Arguments of `dispatchEvent`. `data` is optional if all fields of the event are. */
export type DispatchOptions<N extends string> =
  Record<string, never> extends DataOf<N>
    ? [options?: Receivers & { readonly data?: DataOf<N> }, sections?: readonly string[]]
    : [options: Receivers & { readonly data: DataOf<N> }, sections?: readonly string[]];

const allSdks = [
  ZOVAnalyticsSdksEnum.Adobe,
  ZOVAnalyticsSdksEnum.Appsflyer,
  ZOVAnalyticsSdksEnum.Firebase,
  ZOVAnalyticsSdksEnum.Adverio,
  ZOVAnalyticsSdksEnum.Smartlook,
];

const noCustomer: AnalyticsCustomer = { bpartner: null };
let customer = noCustomer;
let isVoiceActive = false;

/**
 * Sends the event to the SDKs after the current press has been handled. Each SDK parses its own copy, so that none can
 * change the others' data.
 */
async function fanOut(event: string, sdks: readonly ZOVAnalyticsSdksEnum[], tracked: string) {
  await new Promise((resolve) => setTimeout(resolve, 0));
  const { createSdkDispatcher, eventMaps } = await import('./sdks/eventMaps');
  for (const sdk of sdks) {
    const map = eventMaps[sdk];
    if (!map) continue;
    const { payload, sections } = JSON.parse(tracked) as { payload: object; sections?: readonly string[] };
    Promise.resolve()
      .then(() => createSdkDispatcher(map)(event, payload, sections))
      .catch((error: unknown) => reportFailure(sdk, event, error));
  }
}

function track(event: string, data: Data, { customerId: given, sdks = allSdks }: Receivers, sections: unknown) {
  try {
    const route = data.shouldUpdateRouteManually ? (data.currentRoute as RouteRecord | undefined) : getCurrentRoute();
    if (route) updateRoutesHistory(route, event === ZOVAnalyticsEventsEnum.OPEN_SCREEN.ANALYTICS);

    const customerId = customer.id || given;
    if (getHeader(AUTHORIZATION_NAME) && !customerId) return;

    const payload = {
      ...data,
      ...routes,
      cliente_id: String(customerId),
      bpartner: String(customer.bpartner),
      acessibilidade_voz: String(isVoiceActive),
    };
    const tracked = JSON.stringify({ payload, sections }, withoutPersonalData);
    fanOut(event, sdks, tracked).catch((error: unknown) => reportFailure('sdks', event, error));
  } catch (error) {
    reportFailure('sdks', event, error);
  }
}

export class AnalyticsService {
  static readonly SEND_CUSTOMER_TO_ANALYTICS = 'SEND_CUSTOMER_TO_ANALYTICS';
  static readonly SEND_ACCESSIBILITY_ACTIVE = 'SEND_ACCESSIBILITY_ACTIVE';
  static readonly SEND_OPEN_SCREEN = 'SEND_OPEN_SCREEN';

  /**
   * Subscribes to the customer, the session and the screens, and returns the unsubscribe function. Called once at
   * start. `onCustomer` passes the customer on to the push vendor, which this layer must not import.
   */
  static initializeListener(onCustomer: (customer: AnalyticsCustomer) => unknown = () => {}) {
    const ends = [
      emitter.on(AnalyticsService.SEND_CUSTOMER_TO_ANALYTICS, (given?: AnalyticsCustomer | null) => {
        customer = given ?? {};
        if (customer.bpartner) setAppsflyerCustomerId(customer.bpartner);
        else clearAppsflyerCustomer();
        onCustomer(customer);
      }),
      emitter.on(SESSION_ENDED, () => {
        customer = noCustomer;
        clearAppsflyerCustomer();
      }),
      emitter.on(AnalyticsService.SEND_ACCESSIBILITY_ACTIVE, (isActive: boolean) => {
        isVoiceActive = isActive;
      }),
      emitter.on(AnalyticsService.SEND_OPEN_SCREEN, ({ currentRouteName }: { readonly currentRouteName: string }) => {
        // A screen to which the customer returns still has its content in its route.
        const route = getCurrentRoute();
        updateRoutesHistory(route?.name === currentRouteName ? route : { name: currentRouteName });
      }),
    ];
    return () => ends.forEach((end) => end());
  }

  /**
   * Reports an event to the tracking SDKs. Drops events between the sign-in and the arrival of the customer's record,
   * since they couldn't be assigned to anybody.
   */
  static dispatchEvent<N extends string>(event: N, ...[options, sections]: DispatchOptions<N>) {
    const { data, ...receivers } = (options ?? {}) as Options;
    const isScreenView = event === ZOVAnalyticsEventsEnum.OPEN_SCREEN.ANALYTICS;
    const send = () => track(event, { ...data }, receivers, sections);
    // Waits a moment: the first screen of a stack reports its view before the navigation state contains it.
    if (isScreenView && !data?.shouldUpdateRouteManually) queueMicrotask(send);
    else send();
  }
}
