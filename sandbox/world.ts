import { Accounts } from './accounts.ts';
import type { Brand } from './data/brands.ts';
import type { World } from './routes.ts';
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
  const world: World = {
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
  return world;
}
