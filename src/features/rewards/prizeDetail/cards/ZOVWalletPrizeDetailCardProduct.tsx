/*
 * Shows a product prize with its price, name, dates, instructions, warning and regulation. While
 * the prize can be cancelled, the footer offers a button that only notifies the parent, which is
 * also told to the button as busy or not through isProcessing. Once a cancelled prize has been
 * reloaded, its cancellation date appears among the other dates and the button is gone.
 */
import { withContentLoader } from '@/components/loading/withContentLoader';

import { CancelationButton } from '../parts/CancelationButton';
import { HowToUse } from '../parts/HowToUse';
import { PrizeDate } from '../parts/PrizeDate';
import { PrizeDetailContentLoader } from '../parts/PrizeDetailContentLoader';
import { PrizeName } from '../parts/PrizeName';
import { PrizePage } from '../parts/PrizePage';
import { PrizePrice } from '../parts/PrizePrice';
import { Regulation } from '../parts/Regulation';
import { Warning } from '../parts/warnings';
import type { PrizeCardProps } from './PrizeCardProps';

/** Goods to collect in a store. */
const ProductCard = (prize: PrizeCardProps) => (
  <PrizePage
    image={prize.image}
    footer={
      prize.isCancelable && (
        <CancelationButton onCancelationPress={prize.onCancelationPress} isProcessing={prize.isProcessingCancelation} />
      )
    }
  >
    <PrizePrice price={Number(prize.value)} currency={prize.currency} />
    <PrizeName name={prize.prizeName} />
    <PrizeDate
      activatedAt={prize.activatedAt}
      redeemedAt={prize.redeemedAt}
      validUntil={prize.validUntil}
      cancelledAt={prize.cancelledAt}
    />
    <HowToUse html={prize.instructions} />
    <Warning type="product" />
    <Regulation regulationUrl={prize.regulation} />
  </PrizePage>
);

/**
 * Callers get only the wrapped card; the plain one stays private to this module.
 */
export const ZOVWalletPrizeDetailCardProduct = withContentLoader(ProductCard, PrizeDetailContentLoader);
