/*
 * Shows a service prize with its code and password, and lets the customer redeem it again while
 * that is possible. Redeeming again costs points, so the button depends on the balance, and a
 * notice about a balance that failed to load has its place above it. The press and the progress
 * are handled by the parent.
 */
import { withContentLoader } from '@/components/loading/withContentLoader';

import { pointsOf } from '../../prize/pointsOf';
import { ActionButton } from '../parts/ActionButton';
import { BalanceFailed } from '../parts/BalanceFailed';
import { HowToUse } from '../parts/HowToUse';
import { PrizeCode } from '../parts/PrizeCode';
import { PrizeDate } from '../parts/PrizeDate';
import { PrizeDetailContentLoader } from '../parts/PrizeDetailContentLoader';
import { PrizeName } from '../parts/PrizeName';
import { PrizePage } from '../parts/PrizePage';
import { PrizePrice } from '../parts/PrizePrice';
import { Regulation } from '../parts/Regulation';
import { Warning } from '../parts/warnings';
import type { PrizeCardProps } from './PrizeCardProps';

/**
 * Compares the customer's points with the price in whole points. A price that isn't a number
 * becomes NaN, for which the comparison is false, so the button stays disabled.
 */
function isAffordable({ balance, value }: PrizeCardProps) {
  // An unknown balance counts as 0, which keeps the button disabled until the points are known.
  const points = pointsOf(balance) ?? 0;
  // The price is rounded down: for a value of 100.9, 100 points are enough and 99 are not. Without
  // any points even a price of 0 is refused.
  return points > 0 && points >= Math.floor(Number(value));
}

/** Offer of a partner, used with a code and a password. */
const ServiceCard = (prize: PrizeCardProps) => (
  <PrizePage
    image={prize.image}
    footer={
      prize.isRedeemable && (
        <>
          <BalanceFailed />
          <ActionButton
            buttonLabel="prize-detail:prize-redeem:redeem-again-button"
            hasEnoughCoinsToActivate={isAffordable(prize)}
            processingPayment={prize.isProcessingPayment}
            onPress={prize.onRedeemPress}
          />
        </>
      )
    }
  >
    <PrizePrice price={Number(prize.value)} currency={prize.currency} />
    <PrizeName name={prize.prizeName} />
    <PrizeDate activatedAt={prize.activatedAt} redeemedAt={prize.redeemedAt} validUntil={prize.validUntil} />
    <PrizeCode code={prize.code} password={prize.password} />
    <HowToUse html={prize.instructions} />
    <Warning type="service" />
    <Regulation regulationUrl={prize.regulation} />
  </PrizePage>
);

export const ZOVWalletPrizeDetailCardService = withContentLoader(ServiceCard, PrizeDetailContentLoader);
