import type { DataOf, EventName, RouteRecord } from '../EventData';

/** Fields that `AnalyticsService` adds to each event. Ids are texts, and "undefined" or "null" if missing. */
export interface Enrichment {
  readonly currentRoute: RouteRecord;
  readonly previousRoute: RouteRecord;
  readonly cliente_id: string;
  readonly bpartner: string;
  readonly acessibilidade_voz: string;
}

export interface Tracked<N extends string = string> {
  readonly event: N;
  readonly payload: DataOf<N> & Enrichment;
  /** Names of the routes on the current stack. */
  readonly sections?: readonly string[] | undefined;
}

/** Event handlers of an SDK. "*" handles all other events. */
export type SdkEvents = { readonly [N in EventName]?: (tracked: Tracked<N>) => unknown } & {
  readonly '*'?: (tracked: Tracked) => unknown;
};

export const createSdkDispatcher =
  (events: SdkEvents) => (event: string, payload: object, sections?: readonly string[]) => {
    const handler = events[(Object.hasOwn(events, event) ? event : '*') as '*'];
    return handler?.({ event, payload: payload as Tracked['payload'], sections });
  };
