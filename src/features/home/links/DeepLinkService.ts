import { isBrandLink } from '@/core/navigation/addresses';
import { isShortLink } from '@/platform/links/dynamicLinks';
import { getInitialLink, onLink } from '@/platform/links/systemLinks';

/** Links to the brand's web site that the system opens with the app. */
export const DeepLinkService = {
  /** Resolves to the link that opened the app, or null. */
  async getInitialURL() {
    const link = await getInitialLink();
    return link && isBrandLink(link) ? link : null;
  },

  /**
   * Subscribes to links that arrive while the app runs, and returns the unsubscribe function. Skips short links, which
   * are not resolved yet.
   */
  onURL: (callback: (link: string) => void) =>
    onLink((link) => {
      if (isBrandLink(link) && !isShortLink(link)) callback(link);
    }),
};
