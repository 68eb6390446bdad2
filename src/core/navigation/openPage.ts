import { openOutside } from '@/platform/linking/openOutside';

import { isOutsideAddress } from './addresses';
import { navigate } from './navigate';
import { ROOT_STACKS } from './rootRoutes';

export interface WebViewParams {
  readonly uri: string;
  /** A text key or a finished text. */
  readonly title?: string | undefined;
  /** HTML to show instead of the URL. */
  readonly html?: string | undefined;
}

/** Opens a page in the app's web view. */
export const pushToWebView = (uri: string, title?: WebViewParams['title'], html?: WebViewParams['html']) =>
  navigate(ROOT_STACKS.WEBVIEW, { uri, title, html } satisfies WebViewParams);

/** Opens the address outside the app. Resolves to false if nothing can open it, and to null on an error. */
export async function pushToBrowser(address: string) {
  try {
    return isOutsideAddress(address) && (await openOutside(address));
  } catch {
    return null;
  }
}
