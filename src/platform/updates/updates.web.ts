import settings from '#settings';

import { getInitialLink } from '../links/systemLinks';
import { keyValue } from '../storage/keyValue';
import type { Update, Updates } from './updates';

interface Offer {
  readonly id: string;
  readonly isMandatory: boolean;
  readonly files: readonly { readonly path: string; readonly bytes: number }[];
}

// Cookies for the web server. It serves a trial release once and marks it. Unless the release then confirms its start,
// the next load gets the previous one.
const RELEASE = 'release';
const TRIAL = 'release-trial';
const GIVEN = '~';

const TRIED = 'triedUpdate';
const FAILED = 'failedUpdate';
const WAITING = 'waitingUpdate';
const YEAR_S = 365 * 24 * 60 * 60;

const cookie = (name: string) =>
  document.cookie
    .split('; ')
    .find((one) => one.startsWith(`${name}=`))
    ?.slice(name.length + 1);

function setCookie(name: string, value: string) {
  document.cookie = `${name}=${value}; path=/; samesite=strict; max-age=${value ? YEAR_S : 0}`;
}

async function restartWithUpdate(id: string) {
  await keyValue.setItem(TRIED, id);
  setCookie(TRIAL, id);
  // As on phones, the link that opened the app is opened again.
  const link = await getInitialLink();
  if (link) history.replaceState(history.state, '', link);
  location.reload();
}

let files: Offer['files'] = [];

export const updates: Updates = {
  async confirmStart() {
    const waiting = await keyValue.getItem(WAITING);
    if (waiting) {
      await keyValue.removeItem(WAITING);
      await restartWithUpdate(waiting);
      return;
    }
    const tried = await keyValue.getItem(TRIED);
    if (!tried) return;
    await keyValue.removeItem(TRIED);
    if (cookie(TRIAL) === tried + GIVEN) {
      setCookie(RELEASE, tried);
      setCookie(TRIAL, '');
    } else {
      await keyValue.setItem(FAILED, tried);
    }
  },

  async check() {
    const response = await fetch(`${settings.URL_VENDORS}/updates?running=${cookie(RELEASE) ?? ''}`);
    if (response.status !== 200) return null;
    const { id, isMandatory, files: offered } = (await response.json()) as Offer;
    files = offered;
    return { id, isMandatory, hasFailed: (await keyValue.getItem(FAILED)) === id } satisfies Update;
  },

  /** Downloads the release's files into the browser's cache. */
  async download(_, onProgress) {
    const total = files.reduce((sum, { bytes }) => sum + bytes, 0);
    let received = 0;
    const fetchFile = async ({ path }: Offer['files'][number]) => {
      const response = await fetch(path);
      if (!response.ok || !response.body) throw new Error(`no ${path} in the update`);
      const reader = response.body.getReader();
      for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
        received += chunk.value.length;
        onProgress({ part: received / total, bytes: { received, total } });
      }
    };
    await Promise.all(files.map(fetchFile));
  },

  async install({ id }, isAtOnce) {
    if (isAtOnce) await restartWithUpdate(id);
    else await keyValue.setItem(WAITING, id);
  },

  getRunning() {
    const id = cookie(RELEASE);
    return Promise.resolve(id ? { id } : null);
  },

  async clear() {
    setCookie(RELEASE, '');
    setCookie(TRIAL, '');
    for (const key of [TRIED, FAILED, WAITING]) await keyValue.removeItem(key);
  },
};
