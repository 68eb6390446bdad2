import { IS_RU } from '@/core/brand';
import {
  pushToStaticPrivacyPolitics,
  pushToStaticProgramRegulation,
  pushToStaticScanAndGo,
  pushToStaticUserTerms,
  pushToStaticVirtualMenu,
} from '@/core/navigation/fidelityStack';

interface Link {
  /** A text key. */
  readonly label: string;
  readonly open: () => void;
}

/** The programme's documents. */
export const links: readonly Link[] = [
  { label: 'about:links:user-terms', open: pushToStaticUserTerms },
  { label: 'about:links:program-regulation', open: pushToStaticProgramRegulation },
  { label: 'about:links:privacy-politics', open: pushToStaticPrivacyPolitics },
  // Only one brand offers these.
  ...(IS_RU
    ? [
        { label: 'about:links:scan-and-go', open: pushToStaticScanAndGo },
        { label: 'about:links:virtual-menu', open: pushToStaticVirtualMenu },
      ]
    : []),
];
