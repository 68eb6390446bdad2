/*
 * Lists the documents that AboutScreen links to, in the order of display. Three entries are common
 * to both brands, and builds for Ruvix append two more.
 */
import type { TextKey } from '@/core/getText';
import {
  pushToStaticPrivacyPolitics,
  pushToStaticProgramRegulation,
  pushToStaticScanAndGo,
  pushToStaticUserTerms,
  pushToStaticVirtualMenu,
} from '@/core/navigation/fidelityStack';
import { IS_RU } from '@/environments/brand';

interface Link {
  /**
   * Also the row's React key in AboutScreen, so it must be unique in the list.
   */
  readonly label: TextKey;
  /**
   * Passed uncalled; the row calls it when pressed.
   */
  readonly open: () => void;
}

const ofOneBrand: readonly Link[] = [
  { label: 'about:links:scan-and-go', open: pushToStaticScanAndGo },
  { label: 'about:links:virtual-menu', open: pushToStaticVirtualMenu },
];

/** Documents of the loyalty programme. */
export const links: readonly Link[] = [
  { label: 'about:links:user-terms', open: pushToStaticUserTerms },
  { label: 'about:links:program-regulation', open: pushToStaticProgramRegulation },
  { label: 'about:links:privacy-politics', open: pushToStaticPrivacyPolitics },
  ...(IS_RU ? ofOneBrand : []),
];
