/*
 * Shows a voucher with its price, name, dates, instructions, warning and regulation. It has no
 * footer, because nothing can be redeemed or cancelled from here; the redeem and cancel handlers
 * among the props are left unused.
 */
import { withContentLoader } from '@/components/loading/withContentLoader';

import { HowToUse } from '../parts/HowToUse';
import { PrizeDate } from '../parts/PrizeDate';
import { PrizeDetailContentLoader } from '../parts/PrizeDetailContentLoader';
import { PrizeName } from '../parts/PrizeName';
import { PrizePage } from '../parts/PrizePage';
import { PrizePrice } from '../parts/PrizePrice';
import { Regulation } from '../parts/Regulation';
import { Warning } from '../parts/warnings';
import type { PrizeCardProps } from './PrizeCardProps';

/** Voucher for the next purchase. */
export const WalletPrizeDetailCardVoucher = (prize: PrizeCardProps) => (
  <PrizePage image={prize.image}>
    <PrizePrice price={Number(prize.value)} currency={prize.currency} />
    <PrizeName name={prize.prizeName} />
    <PrizeDate activatedAt={prize.activatedAt} redeemedAt={prize.redeemedAt} validUntil={prize.validUntil} />
    <HowToUse html={prize.instructions} />
    <Warning type="voucher" />
    <Regulation regulationUrl={prize.regulation} />
  </PrizePage>
);

/**
 * Both forms are exported: this one with the loader, and the plain card for callers that already
 * have the prize.
 */
export const ZOVWalletPrizeDetailCardVoucher = withContentLoader(
  WalletPrizeDetailCardVoucher,
  PrizeDetailContentLoader,
);
