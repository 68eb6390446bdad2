import settings from '#settings';
import { pushToWebView } from '@/core/navigation/openPage';

/** Codes on posters often leave out the scheme, or are older than the site's certificate. */
const secure = (address: string) => address.replace(/^(https?:\/\/)?/i, 'https://');

/** Shows the page that a code leads to. */
export function openPageOfCode(text: string) {
  const address = secure(text);
  const isBrochure = address === settings.URL_BROCHURE_SHORT_LINK;
  pushToWebView(isBrochure ? settings.URL_DIGITAL_BROCHURE : address, 'store:qrcodescreen:title');
}
