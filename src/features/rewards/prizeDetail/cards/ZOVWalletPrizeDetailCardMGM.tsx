/*
 * Shows a voucher from an invitation, with its name, dates and instructions, followed by an
 * explanation of how invitations work. The page is for reading only: it has no footer, and it
 * shows no price. The first date gets the label "generated" in place of the default one.
 */
import { withContentLoader } from '@/components/loading/withContentLoader';

import { ZOVHowMGMWorks } from '../../memberGetMember/ZOVHowMGMWorks';
import { HowToUse } from '../parts/HowToUse';
import { PrizeDate } from '../parts/PrizeDate';
import { PrizeDetailContentLoader } from '../parts/PrizeDetailContentLoader';
import { PrizeName } from '../parts/PrizeName';
import { PrizePage } from '../parts/PrizePage';
import type { PrizeCardProps } from './PrizeCardProps';

/** Voucher earned by inviting a friend. */
const InvitationCard = (prize: PrizeCardProps) => (
  <PrizePage image={prize.image}>
    <PrizeName name={prize.prizeName} />
    <PrizeDate
      activatedLabel="prize-detail:generated"
      activatedAt={prize.activatedAt}
      redeemedAt={prize.redeemedAt}
      validUntil={prize.validUntil}
    />
    <HowToUse html={prize.instructions} />
    <ZOVHowMGMWorks html={prize.aboutHtml} />
  </PrizePage>
);

/**
 * Only the wrapped card is exported, so it can't be rendered without its loader.
 */
export const ZOVWalletPrizeDetailCardMGM = withContentLoader(InvitationCard, PrizeDetailContentLoader);
