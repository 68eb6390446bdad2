import settings from '#settings';
import { removeToken } from '@/core/http/token';
import { flushEvents } from '@/platform/vendors/sendToVendor';

import type { Fault } from '../sandbox/routes.ts';
import { startSandbox } from '../sandbox/server.ts';

type Running = Awaited<ReturnType<typeof startSandbox>>;

/** What an earlier test has still to report is none of this one's business. */
async function forgetEarlierEvents({ world: { tracked } }: Running) {
  do {
    tracked.length = 0;
    await flushEvents();
  } while (tracked.length > 0);
}

/**
 * Called at the top of a test file: each test gets a fresh back-end at the address that the app's settings name.
 * The handle speaks for the back-end of the test that runs.
 */
export function useSandbox(options: Parameters<typeof startSandbox>[2] = {}) {
  let running: Running | undefined;
  const world = () => {
    if (!running) throw new Error('the back-end runs only during a test');
    return running.world;
  };

  beforeEach(async () => {
    // Whoever was signed in is unknown to the new back-end.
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
    /** What the app sent to the vendors, or to one of them. */
    events: (sdk?: string) => world().tracked.filter((one) => !sdk || one.sdk === sdk),
    /** Method and path of the requests whose path holds the text. */
    requests: (part = '') => world().requests.filter((request) => request.includes(part)),
    /** The SMS and e-mails that were "sent". */
    messages: () => world().messages,
    /** Makes a path, written like a route, fail, answer late or lose its answer; a plain 500 when nothing is said. */
    fail: (path: string, fault: Omit<Fault, 'path'> = { status: 500 }) => void world().faults.push({ path, ...fault }),
    /** Waits until the app has the answers to all that it asked, also to what it then asked for. */
    async answered() {
      for (let turns = 0; turns < 3;) {
        await new Promise((resolve) => setTimeout(resolve, 10));
        turns = running?.hasAnswered() === false ? 0 : turns + 1;
      }
    },
    /** Ends all faults. */
    heal: () => void (world().faults.length = 0),
  };
}
