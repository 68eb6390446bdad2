import settings from '#settings';
import { pushToWebView } from '@/core/navigation/openPage';

/** Codes on posters often lack the scheme, or were printed before the site had a certificate. */
const secure = (address: string) => address.replace(/^(https?:\/\/)?/i, 'https://');

/** Opens the web page that a QR code contains. */
export function openPageOfCode(text: string) {
  const address = secure(text);
  const isBrochure = address === settings.URL_BROCHURE_SHORT_LINK;
  pushToWebView(isBrochure ? settings.URL_DIGITAL_BROCHURE : address, 'store:qrcodescreen:title');
}
