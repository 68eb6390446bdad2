import type { ReactElement, Ref } from 'react';

export interface WebPageHandle {
  /** Back to the page before, if there is one. */
  readonly goBack: () => void;
}

export interface WebPageProps {
  readonly ref?: Ref<WebPageHandle> | undefined;
  /** The page's address, or the page itself, which then has no access to anything that the app stores. */
  readonly source: { readonly uri: string } | { readonly html: string };
  /** What a screen reader calls the page. */
  readonly title?: string;
  /** Also a page of the app's own site then has no access to anything that the app stores. */
  readonly isApart?: boolean;
  /** Runs in every loaded page of the address's own site, and nowhere else. A browser allows it for the app's site only. */
  readonly injectedJavaScript?: string;
  /** Hears what pages of the address's own site say by `ReactNativeWebView.postMessage`; others are not heard. */
  readonly onMessage?: (message: string) => void;
  readonly onLoadStart?: () => void;
  readonly onLoadEnd?: () => void;
  /** The page did not arrive. A browser tells that of the app's own site only. */
  readonly onLoadFailed?: () => void;
  /** Gets the links of the page that lead to no web page, such as telephone numbers. */
  readonly onOtherLink?: (address: string) => void;
}

export function WebPage(props: WebPageProps): ReactElement;
