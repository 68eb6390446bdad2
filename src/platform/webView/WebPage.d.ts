import type { ReactElement, Ref } from 'react';

export interface WebPageHandle {
  /** Back to the page before, if there is one. */
  readonly goBack: () => void;
  /** In a browser it reloads pages of the app's own site only. */
  readonly reload: () => void;
}

export interface WebPageProps {
  readonly ref?: Ref<WebPageHandle> | undefined;
  /** The page's address, or the page itself, which then has no access to anything that the app stores. */
  readonly source: { readonly uri: string } | { readonly html: string };
  /** Accessibility label. */
  readonly title?: string;
  /** Also a page of the app's own site then has no access to anything that the app stores. */
  readonly isApart?: boolean;
  /** The page may ask for camera and microphone. */
  readonly mayUseCamera?: boolean;
  /** Videos of the page play in their place, not over the whole screen. */
  readonly playsInline?: boolean;
  /** Runs in every loaded page of the address's own site, and nowhere else. A browser allows it for the app's site only. */
  readonly injectedJavaScript?: string;
  /** Gets what pages of the address's own site send by `ReactNativeWebView.postMessage`, and nothing from others. */
  readonly onMessage?: (message: string) => void;
  readonly onLoadStart?: () => void;
  readonly onLoadEnd?: () => void;
  /** Loading has failed. In a browser only known for the app's own site. */
  readonly onLoadFailed?: () => void;
  /** Gets the title of each loaded page, empty without one. A browser tells it of the app's own site only. */
  readonly onTitle?: (title: string) => void;
  /** Gets the links of the page that lead to no web page, such as telephone numbers. */
  readonly onOtherLink?: (address: string) => void;
}

export function WebPage(props: WebPageProps): ReactElement;
