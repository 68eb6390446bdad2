import type { DataOf, EventName, RouteRecord } from '../EventData';

/** What the service adds to each event. Numbers are texts, absent ones too. */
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
  /** The names of the routes on the current stack. */
  readonly sections?: readonly string[] | undefined;
}

/** How an SDK treats each event, and in "*" all others. */
export type SdkEvents = { readonly [N in EventName]?: (tracked: Tracked<N>) => unknown } & {
  readonly '*'?: (tracked: Tracked) => unknown;
};

export const createSdkDispatcher =
  (events: SdkEvents) => (event: string, payload: object, sections?: readonly string[]) => {
    const handler = events[(Object.hasOwn(events, event) ? event : '*') as '*'];
    return handler?.({ event, payload: payload as Tracked['payload'], sections });
  };
