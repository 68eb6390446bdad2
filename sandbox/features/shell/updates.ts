import { statSync } from 'node:fs';
import type { IncomingHttpHeaders } from 'node:http';
import { join } from 'node:path';

import { type Feature, ok } from '../../routes.ts';
import { type WebPages, webPages } from '../../webPages.ts';

interface Offer {
  /** Letters, digits, "." and "-". */
  readonly id: string;
  readonly isMandatory: boolean;
  /** The release's web build; that of the running one when absent. */
  readonly folder?: string;
}

declare module '../../routes.ts' {
  interface World {
    /** The web build that a browser gets as long as it has taken no update. */
    web: WebPages;
    /** Offers an update to every app that starts from now on; nothing ends the offer. */
    offerUpdate: (offer?: Offer) => void;
    /** Answers a request for the app's page or one of its files. */
    serveWeb: (url: string, headers: IncomingHttpHeaders) => Answer;
  }
}

const cookie = ({ cookie: all = '' }: IncomingHttpHeaders, name: string) =>
  new RegExp(`(?:^|; )${name}=([^;]*)`).exec(all)?.[1] ?? '';

/**
 * Updates over the air. A browser that takes one names it in a cookie, and gets that release from then on. On trial it
 * gets it once: without a word from the new release the next page is the old one again.
 */
export const updates: Feature = (world) => {
  const releases = new Map<string, WebPages>();
  let offer: Offer | undefined;

  world.offerUpdate = (given) => {
    offer = given;
    if (given) releases.set(given.id, given.folder ? webPages(given.folder) : world.web);
  };
  world.serveWeb = (url, headers) => {
    const path = url.split('?', 1)[0]!.slice(1);
    for (const web of [world.web, ...releases.values()]) {
      const file = web.file(path);
      if (file) return file;
    }
    const trial = cookie(headers, 'release-trial');
    const web = releases.get(trial) ?? releases.get(cookie(headers, 'release')) ?? world.web;
    const given = releases.has(trial) ? `${trial}~` : '';
    const page = web.page();
    return trial
      ? { ...page, headers: { ...page.headers, 'set-cookie': `release-trial=${given}; Path=/; SameSite=Strict` } }
      : page;
  };

  return {
    'GET /api/vendors/updates': ({ query }) => {
      const release = offer && releases.get(offer.id);
      if (!offer || !release || query.get('running') === offer.id) return { status: 204 };
      const files = [...release.files]
        .filter((file) => file.startsWith('_expo/static/') && file.endsWith('.js'))
        .map((file) => ({ path: `/${file}`, bytes: statSync(join(release.folder, file)).size }));
      return ok({ id: offer.id, isMandatory: offer.isMandatory, files });
    },
    'POST /__updates': ({ body }) => {
      if (!/^[\w.-]+$/.test(body?.id)) return { status: 400, body: { message: 'an update has an id' } };
      world.offerUpdate({ id: body.id, isMandatory: body.isMandatory === true });
      return ok(offer);
    },
    'DELETE /__updates': () => {
      world.offerUpdate();
      return ok();
    },
  };
};
