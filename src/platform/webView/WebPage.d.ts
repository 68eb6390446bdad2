import type { ReactElement, Ref } from 'react';

export interface WebPageHandle {
  /** Goes back to the previous page, if there is one. */
  readonly goBack: () => void;
  /** Reloads the page. In a browser only possible for pages of the app's own origin. */
  readonly reload: () => void;
}

export interface WebPageProps {
  readonly ref?: Ref<WebPageHandle> | undefined;
  /** URL of the page, or its HTML; an HTML page has no access to the app's storage. */
  readonly source: { readonly uri: string } | { readonly html: string };
  readonly title?: string;
  /** Whether a page of the app's own origin has no access to the app's storage either. */
  readonly isIsolated?: boolean;
  /** Whether the page may use the camera and the microphone. */
  readonly mayUseCamera?: boolean;
  /** Whether videos play inline, instead of full screen. */
  readonly playsInline?: boolean;
  /**
   * Runs in every loaded page of the URL's own origin, and nowhere else. In a browser only possible for the app's
   * origin.
   */
  readonly injectedJavaScript?: string;
  /**
   * Receives what pages of the URL's own origin send with `ReactNativeWebView.postMessage`; other pages are ignored.
   */
  readonly onMessage?: (message: string) => void;
  readonly onLoadStart?: () => void;
  readonly onLoadEnd?: () => void;
  /** Called when loading fails. In a browser only known for the app's own origin. */
  readonly onLoadFailed?: () => void;
  /** Receives the title of each loaded page; empty without one. In a browser only known for the app's own origin. */
  readonly onTitle?: (title: string) => void;
  /** Receives links that don't lead to a web page, such as phone numbers. */
  readonly onOtherLink?: (address: string) => void;
}

export function WebPage(props: WebPageProps): ReactElement;
