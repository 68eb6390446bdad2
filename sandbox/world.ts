import { Accounts } from './accounts.ts';
import type { Brand } from './data/brands.ts';
import type { EmptyWorld, World } from './routes.ts';
import { createLiveChannel } from './stomp.ts';

export interface Options {
  readonly brand?: Brand;
  /** How long access tokens live; an hour when absent. */
  readonly tokenLifeSeconds?: number;
  /** Hears of each request that no route knows and of each handler that broke. */
  readonly onLog?: (line: string) => void;
}

export function createWorld({ brand = 'ru', tokenLifeSeconds, onLog }: Options): World {
  const accounts = new Accounts();
  if (tokenLifeSeconds !== undefined) accounts.tokenLifeSeconds = tokenLifeSeconds;
  const world: EmptyWorld = {
    url: '',
    brand,
    accounts,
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
  // The features add their fields when they start.
  return world as World;
}
