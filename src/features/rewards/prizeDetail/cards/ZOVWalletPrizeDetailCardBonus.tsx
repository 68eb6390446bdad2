/*
 * Shows a bonus prize with its price, name, dates and instructions, and a button in the footer
 * while it can be redeemed. Redeeming is left to the parent: the button only calls its handler and
 * shows the progress it passes down. The balance is not checked, so the button is told that there
 * are enough coins; without that it would stay disabled.
 */
import { withContentLoader } from '@/components/loading/withContentLoader';

import { ActionButton } from '../parts/ActionButton';
import { HowToUse } from '../parts/HowToUse';
import { PrizeDate } from '../parts/PrizeDate';
import { PrizeDetailContentLoader } from '../parts/PrizeDetailContentLoader';
import { PrizeName } from '../parts/PrizeName';
import { PrizePage } from '../parts/PrizePage';
import { PrizePrice } from '../parts/PrizePrice';
import { Warning } from '../parts/warnings';
import type { PrizeCardProps } from './PrizeCardProps';

/** Gift of the programme that the customer activates once. */
const BonusCard = (prize: PrizeCardProps) => (
  <PrizePage
    image={prize.image}
    footer={
      prize.isRedeemable && (
        <ActionButton
          hasEnoughCoinsToActivate
          processingPayment={prize.isProcessingPayment}
          onPress={prize.onRedeemPress}
        />
      )
    }
  >
    <PrizePrice price={Number(prize.value)} currency={prize.currency} />
    <PrizeName name={prize.prizeName} />
    <PrizeDate activatedAt={prize.activatedAt} redeemedAt={prize.redeemedAt} validUntil={prize.validUntil} />
    <HowToUse html={prize.instructions} />
    <Warning type="bonus" />
  </PrizePage>
);

/**
 * Wrapped once at module level, since wrapping during a render would make a new component each
 * time and remount the page.
 */
export const ZOVWalletPrizeDetailCardBonus = withContentLoader(BonusCard, PrizeDetailContentLoader);
