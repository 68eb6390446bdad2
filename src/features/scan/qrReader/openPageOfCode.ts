import settings from '#settings';
import { getText } from '@/core/getText';
import { isBrandLink } from '@/core/navigation/addresses';
import { pushToWebView } from '@/core/navigation/openPage';

import type { ReaderAlert } from './actions';

const TITLE = 'store:qrcodescreen:title';
/** "https:", except for the local back-end, which has no certificate. */
const [SITE_SCHEME = ''] = settings.URL_ORIGIN.split('//');

/** Codes on posters often lack the scheme, or were printed before the site had a certificate. */
const secure = (address: string) => address.replace(/^(https?:\/\/)?/i, 'https://');

/**
 * Opens a page of the brand. For any other page returns an alert whose button opens it in the browser: that shows the
 * address, and opens pages only on a press.
 */
export function openPageOfCode(text: string): ReaderAlert | null {
  const page = secure(text);
  const isBrochure = page === settings.URL_BROCHURE_SHORT_LINK;
  if (isBrochure || isBrandLink(page)) {
    pushToWebView(isBrochure ? settings.URL_DIGITAL_BROCHURE : page.replace(/^https:/, SITE_SCHEME), TITLE);
    return null;
  }
  const site = new URL(page).host;
  return { title: TITLE, text: getText('home:buttons:qrcode-page:text', { site }), button: 'common:continue', page };
}
