import { openOutside } from '@/platform/linking/openOutside';

import { isOutsideAddress } from './addresses';
import { navigate } from './navigate';
import { ROOT_STACKS } from './rootRoutes';

/** Shows a page in the app: the given HTML, else the address. The title is a text key. */
export const pushToWebView = (uri: string, title?: string, html?: string) =>
  navigate(ROOT_STACKS.WEBVIEW, { uri, title, html });

/** Opens the address outside the app. False when nothing can open it, null when that failed. */
export async function pushToBrowser(address: string) {
  try {
    return isOutsideAddress(address) && (await openOutside(address));
  } catch {
    return null;
  }
}
