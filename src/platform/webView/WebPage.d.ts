import type { ReactElement } from 'react';

export interface WebPageProps {
  /** The page's address, or the page itself. */
  readonly source: { readonly uri: string } | { readonly html: string };
  /** What a screen reader calls the page. */
  readonly title?: string | undefined;
}

export function WebPage(props: WebPageProps): ReactElement;
