import { createServer } from 'node:net';

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

// Below the system's ephemeral ports, so that no other process takes the port between two tests.
async function freePort(): Promise<number> {
  const port = 10_000 + Math.floor(Math.random() * 20_000);
  return (await isFree(port)) ? port : freePort();
}

/** Address of this worker's back-end. The app's settings read it once, when they load. */
export async function backendAddress() {
  process.env.EXPO_PUBLIC_SANDBOX_URL ??= `http://127.0.0.1:${await freePort()}`;
  return process.env.EXPO_PUBLIC_SANDBOX_URL;
}
