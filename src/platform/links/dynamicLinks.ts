import settings from '#settings';

import { getInitialLink, onLink } from './systemLinks';

interface DynamicLink {
  /** Target of the short link. */
  readonly url: string;
}

/** Whether it is a short link, which only this service can resolve. */
export const isShortLink = (link: string | null): link is string =>
  !!link?.startsWith(settings.URL_APP_DYNAMIC_LINK_BASE);

async function resolve(link: string): Promise<DynamicLink | null> {
  const response = await fetch(`${settings.URL_VENDORS}/dynamic-links?link=${encodeURIComponent(link)}`);
  if (!response.ok) return null;
  const { url } = (await response.json()) as Partial<DynamicLink>;
  return url ? { url } : null;
}

/** The service that resolves campaigns' short links. */
export const dynamicLinks = {
  /** Resolves to the target of the short link that opened the app; null without one. */
  async getInitialLink() {
    const link = await getInitialLink();
    return isShortLink(link) ? resolve(link) : null;
  },

  /**
   * Calls the listener with the target of each short link that arrives while the app runs, unless a newer link arrived
   * while it was resolved. Returns the unsubscribe function.
   */
  onLink(listener: (link: DynamicLink) => void) {
    let arrived = 0;
    return onLink((link) => {
      const place = ++arrived;
      if (!isShortLink(link)) return;
      resolve(link).then(
        (found) => found && place === arrived && listener(found),
        () => {},
      );
    });
  },
};
