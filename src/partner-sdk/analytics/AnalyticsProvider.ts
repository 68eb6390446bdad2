/*
 * Gives pages the functions that report events, and keeps the data sent along with them. Host
 * callbacks and the member's payload live in refs, so registering a callback or filling the
 * payload causes no render and leaves the functions as they are. Effects fill the payload once
 * member, status and points are known, start Adjust and report user properties. Embedded, events
 * pass through `notify` to the registered callback; standalone, the functions from `ownReports`
 * stay in place.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';

import { isStandalone } from '../config/environments';
import { createProvider } from '../providers/createProvider';
import { useParams } from '../providers/ParamsProvider';
import { useUser } from '../providers/UserProvider';
import { report } from '../services/report';
import { useOrbySelector } from '../store/hooks';
import { installId } from './installId';
import { pointsBand, statusLabels } from './memberProperties';
import { ownReports } from './ownReports';
import { sanitize } from './sanitize';

type Params = Readonly<Record<string, unknown>>;

/** Callbacks through which the host receives analytics events. */
export interface HostCallbacks {
  /** The event's name, and its payload as JSON. */
  analytics?: ((name: string, payload: string) => void) | undefined;
  interaction?: ((name: string, params: Params | readonly Params[]) => void) | undefined;
  userProperty?: ((name: string, value: string | undefined) => void) | undefined;
  purchase?: ((purchase: Params) => void) | undefined;
}

interface Payload {
  readonly user_id: string;
  readonly client_id: string;
  readonly user_properties: Params;
}

const cleanLabel = (params: Params) =>
  params.eventLabel === undefined ? { ...params } : { ...params, eventLabel: sanitize(params.eventLabel) };

/**
 * Reports events to the host, which forwards them: embedded, the programme talks to no analytics service. Its own app
 * reports to the services directly.
 */
export const [AnalyticsProvider, useAnalytics] = createProvider(() => {
  const { partner, analytics, Adjust, AdjustConfig, AdjustEvent } = useParams();
  const { LoyMemberId, StatusCode } = useUser().user;
  const points = useOrbySelector((state) => state.balance.balance);
  const callbacks = useRef<HostCallbacks>({});
  /** Undefined until the member is loaded; no event is sent before. */
  const payload = useRef<Payload>(undefined);

  // Memoised because the effects below depend on functions taken from it; rebuilding it at each
  // render would run them each time.
  const operations = useMemo(() => {
    // Reads the callback at the time of the call, so one registered later is used without
    // rebuilding `operations`. With none registered, nothing is sent.
    function notify<K extends keyof HostCallbacks>(who: K, ...what: Parameters<NonNullable<HostCallbacks[K]>>) {
      try {
        (callbacks.current[who] as ((...args: unknown[]) => void) | undefined)?.(...what);
      } catch (error) {
        // A fault in the host's callback must not stop the reported action.
        report(error, { callback: who });
      }
    }
    const setCallback =
      <K extends keyof HostCallbacks>(who: K) =>
      (callback?: HostCallbacks[K]) => {
        // Calling the setter without an argument removes the callback.
        callbacks.current[who] = callback;
      };
    // Spreads the payload beside `events`, which gives `{ events, user_id, client_id,
    // user_properties }`.
    const send = (name: string, params: Params) =>
      notify('analytics', name, JSON.stringify({ events: [{ name, params }], ...payload.current }));
    // Empty strings and other falsy values count as missing, so an event with an empty label isn't
    // sent. Events reported before the payload exists are dropped, not queued.
    const isReady = (...values: unknown[]) => [partner, payload.current, ...values].every(Boolean);

    const toHost = {
      trackLogEvent(category: string, action: string, label: string) {
        if (!isReady(category, action, label)) return;
        send('event', {
          eventCategory: `/orby-app:embedded-${partner}:${sanitize(category)}`.toLowerCase(),
          eventAction: sanitize(action),
          eventLabel: sanitize(label),
        });
      },
      /** For e-commerce events, which have names of their own. */
      trackLogExtraEvent(name: string, params: Params) {
        if (isReady(name, params)) send(name, params);
      },
      trackScreenView(kind: string, screen: string) {
        if (kind !== 'page_view' || !isReady(screen)) return;
        // With partner `ru` and screen `home`, the page name is `/orby-app/embedded-ru/home/`.
        send(kind, { pageName: sanitize(`/orby-app/embedded-${partner}/${screen}/`) });
      },
    };
    // Later spreads replace functions of the same name, so an embedded programme gets those of
    // `toHost`. Standalone, spreading `false` adds nothing.
    return {
      ...ownReports({ analytics, Adjust, AdjustConfig, AdjustEvent }),
      ...(!isStandalone && toHost),
      analyticsRDEvent(name: string, params: Params | readonly Params[]) {
        // A list of params passes unchanged; a single object is copied, and its `eventLabel`, if
        // there is one, is sanitized.
        notify('interaction', name, Array.isArray(params) ? params : cleanLabel(params as Params));
      },
      setUserPropertyRDEvent: (name: string, value: string | undefined) => notify('userProperty', name, value),
      trackLogPurchaseRDEvent: (purchase: Params) => notify('purchase', purchase),
      sanitize,
      setAnalyticsFunction: setCallback('analytics'),
      setAnalyticsRDFunction: setCallback('interaction'),
      setUserPropertyRDFunction: setCallback('userProperty'),
      setLogPurchaseRDFunction: setCallback('purchase'),
    };
  }, [partner, analytics, Adjust, AdjustConfig, AdjustEvent]);
  const { trackUser, initAdjust, setUserPropertyRDEvent } = operations;

  const initAnalytics = useCallback(async () => {
    if (!LoyMemberId || !StatusCode || !points) return;
    if (isStandalone) trackUser(String(LoyMemberId), String(points), StatusCode);
    // The assignment happens after `installId` resolves, so the first payload makes events
    // possible only then, and a rejection leaves the former value.
    payload.current = {
      user_id: String(LoyMemberId),
      client_id: await installId(),
      user_properties: { dimension2: { value: sanitize(points) }, dimension3: { value: sanitize(StatusCode) } },
    };
  }, [LoyMemberId, StatusCode, points, trackUser]);

  useEffect(() => {
    // Reports nothing if the storage fails.
    initAnalytics().catch(() => {});
  }, [initAnalytics]);

  // A different member id starts Adjust again with the new id.
  useEffect(() => {
    if (Adjust && LoyMemberId) initAdjust(LoyMemberId);
  }, [Adjust, LoyMemberId, initAdjust]);

  useEffect(() => {
    if (StatusCode) setUserPropertyRDEvent('status_cadastro', statusLabels[StatusCode]);
  }, [StatusCode, setUserPropertyRDEvent]);
  useEffect(() => {
    if (points) setUserPropertyRDEvent('faixa_de_pontos', pointsBand(points));
  }, [points, setUserPropertyRDEvent]);

  return { ...operations, initAnalytics };
});
