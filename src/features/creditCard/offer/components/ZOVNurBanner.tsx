import type { ReactNode } from 'react';

interface Props {
  /** The page that it stands on. */
  readonly page: string;
}

/** The offer of the co-branded card. Without such an offer it takes no room. */
export const ZOVNurBanner = (_props: Props): ReactNode => null;
