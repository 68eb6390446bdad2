import { openOutside } from '@/platform/linking/openOutside';

import { isOutsideAddress } from './addresses';
import { navigate } from './navigate';
import { ROOT_STACKS } from './rootRoutes';

export interface WebViewParams {
  readonly uri: string;
  /** A text key or a finished text. */
  readonly title?: string | undefined;
  /** A page to show in place of the address. */
  readonly html?: string | undefined;
}

/** Shows a page in the app. */
export const pushToWebView = (uri: string, title?: WebViewParams['title'], html?: WebViewParams['html']) =>
  navigate(ROOT_STACKS.WEBVIEW, { uri, title, html } satisfies WebViewParams);

/** Opens the address outside the app. False when nothing can open it, null when that failed. */
export async function pushToBrowser(address: string) {
  try {
    return isOutsideAddress(address) && (await openOutside(address));
  } catch {
    return null;
  }
}
