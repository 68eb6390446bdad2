import settings from '#settings';
import { removeToken } from '@/core/http/token';
import { flushEvents } from '@/platform/vendors/sendToVendor';

import type { Fault } from '../sandbox/routes.ts';
import { startSandbox } from '../sandbox/server.ts';

type Running = Awaited<ReturnType<typeof startSandbox>>;

/** Sends events still queued by an earlier test, and discards them. */
async function forgetEarlierEvents({ world: { tracked } }: Running) {
  do {
    tracked.length = 0;
    await flushEvents();
  } while (tracked.length > 0);
}

/** Called at the top of a test file: starts a fresh back-end before each test, at the address in the app's settings. */
export function useSandbox(options: Parameters<typeof startSandbox>[2] = {}) {
  let running: Running | undefined;
  const world = () => {
    if (!running) throw new Error('the back-end runs only during a test');
    return running.world;
  };

  beforeEach(async () => {
    // The new back-end doesn't know the session of the last test.
    await removeToken();
    if (typeof localStorage === 'object') localStorage.clear();
    const port = Number(new URL(process.env.EXPO_PUBLIC_SANDBOX_URL!).port);
    running = await startSandbox(port, '', {
      brand: settings.BRAND,
      onLog: (line) => console.warn(`sandbox: ${line}`),
      ...options,
    });
    await forgetEarlierEvents(running);
  });
  afterEach(async () => {
    await running?.stop();
    running = undefined;
  });

  return {
    get world() {
      return world();
    },
    get url() {
      return world().url;
    },
    /** What the app sent to all vendors, or to one. */
    events: (sdk?: string) => world().tracked.filter((one) => !sdk || one.sdk === sdk),
    /** Method and path of the requests whose path contains the text. */
    requests: (part = '') => world().requests.filter((request) => request.includes(part)),
    messages: () => world().messages,
    /** Makes a route fail, respond late or lose its response; responds with status 500 by default. */
    fail: (path: string, fault: Omit<Fault, 'path'> = { status: 500 }) => void world().faults.push({ path, ...fault }),
    /** Waits until all requests of the app have their response, including those that follow from a response. */
    async answered() {
      for (let turns = 0; turns < 3;) {
        await new Promise((resolve) => setTimeout(resolve, 10));
        turns = running?.hasAnswered() === false ? 0 : turns + 1;
      }
    },
    heal: () => void (world().faults.length = 0),
  };
}
