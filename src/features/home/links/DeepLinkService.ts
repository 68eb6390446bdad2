import settings from '#settings';
import { isShortLink } from '@/platform/links/dynamicLinks';
import { getInitialLink, onLink } from '@/platform/links/systemLinks';

const bare = (host: string) => host.toLowerCase().replace(/^www\./, '');

/** What stands anywhere else in a link than in its host proves nothing. */
export function isBrandLink(link: string) {
  const host = URL.canParse(link) && new URL(link).host;
  return !!host && bare(host) === bare(settings.URL_SITE);
}

/** The links to the brand's web site that the system opens with the app. */
export const DeepLinkService = {
  /** The one that opened the app. */
  async getInitialURL() {
    const link = await getInitialLink();
    return link && isBrandLink(link) ? link : null;
  },

  /** Hears of those that arrive while the app runs, save the short ones, which are not resolved yet. The result ends that. */
  onURL: (callback: (link: string) => void) =>
    onLink((link) => {
      if (isBrandLink(link) && !isShortLink(link)) callback(link);
    }),
};
