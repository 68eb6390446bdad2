import settings from '#settings';

import { getInitialLink, onLink } from './systemLinks';

interface DynamicLink {
  /** The address that the short link stands for. */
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

/** The service behind the short links of campaigns, which knows where each of them leads. */
export const dynamicLinks = {
  /** The link that opened the app; null when there was none, or none of this service's. */
  async getInitialLink() {
    const link = await getInitialLink();
    return isShortLink(link) ? resolve(link) : null;
  },

  /**
   * Calls the listener with links that arrive while the app runs, unless a newer one has arrived meanwhile. Returns the
   * unsubscribe function.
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
