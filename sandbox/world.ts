import { Accounts } from './accounts.ts';
import type { Brand } from './data/brands.ts';
import { Products } from './products.ts';
import type { EmptyWorld, Feature, Routes, World } from './routes.ts';
import { createLiveChannel } from './stomp.ts';

export interface Options {
  readonly brand?: Brand;
  /** Lifetime of access tokens; an hour when undefined. */
  readonly tokenLifeSeconds?: number;
  /** Called for each request without a route, and each handler that failed. */
  readonly onLog?: (line: string) => void;
}

export function createWorld({ brand = 'ru', tokenLifeSeconds, onLog }: Options): World {
  const accounts = new Accounts();
  if (tokenLifeSeconds !== undefined) accounts.tokenLifeSeconds = tokenLifeSeconds;
  const world: EmptyWorld = {
    url: '',
    brand,
    accounts,
    products: new Products(),
    live: createLiveChannel('/api/stomp/websocket-sockjs'),
    settings: { features: {} },
    themes: [],
    remoteConfig: {},
    featureToggles: {},
    information: {},
    tracked: [],
    messages: [],
    faults: [],
    requests: [],
    log: [],
    note(line) {
      world.log.push(line);
      onLog?.(line);
    },
    send(message) {
      world.messages.push({ time: new Date().toISOString(), ...message });
    },
  };
  // The features add the missing fields when they start.
  return world as World;
}

class NotFilledYet extends Error {}

/**
 * Starts the features. A feature that reads a field of the world before another one has filled it is started again
 * later.
 */
export function startFeatures(world: World, features: readonly Feature[]) {
  let isStarting = true;
  const watched = new Proxy(world, {
    get(fields, name, receiver) {
      if (isStarting && !(name in fields)) throw new NotFilledYet(`no feature fills the world's ${String(name)}`);
      return Reflect.get(fields, name, receiver) as unknown;
    },
  });
  const routes: Routes[] = [];
  let waiting = features;
  while (waiting.length) {
    let reason: NotFilledYet | undefined;
    const later = waiting.filter((feature) => {
      try {
        routes.push(feature(watched));
      } catch (error) {
        if (!(error instanceof NotFilledYet)) throw error;
        reason = error;
        return true;
      }
      return false;
    });
    if (later.length === waiting.length) throw reason;
    waiting = later;
  }
  isStarting = false;
  return routes;
}
