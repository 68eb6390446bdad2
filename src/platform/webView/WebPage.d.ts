import type { ReactElement } from 'react';

export interface WebPageProps {
  /** The page's address, or the page itself, which then has no access to anything that the app stores. */
  readonly source: { readonly uri: string } | { readonly html: string };
  /** What a screen reader calls the page. */
  readonly title?: string;
  /** Runs in every loaded page of the address's own site, and nowhere else. A browser allows it for the app's site only. */
  readonly injectedJavaScript?: string;
  readonly onLoadStart?: () => void;
  readonly onLoadEnd?: () => void;
  /** Gets the links of the page that lead to no web page, such as telephone numbers. */
  readonly onOtherLink?: (address: string) => void;
}

export function WebPage(props: WebPageProps): ReactElement;
