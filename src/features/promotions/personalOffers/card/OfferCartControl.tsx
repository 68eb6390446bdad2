/*
 * Connects `CartControl` to the state for an offer with one product. It builds the product from
 * the offer and derives the two flags from the running activation and the running purchase.
 */
import { useMemo } from 'react';

import type { Offer } from '@/core/models/Offer';
import { useAppSelector } from '@/core/state';
import { pluOf } from '@/features/promotions/shopOffers/productCodes';
import { selectShopOffers } from '@/features/promotions/shopOffers/selectors';

import { CartControl } from './CartControl';
import { needsActivation } from './offerKind';

interface OfferCartControlProps {
  /** Offer for a single product. */
  readonly promotion: Offer;
  readonly onPressPurchase: (addToCart: () => void) => void;
  readonly isLarge?: boolean;
}

/** Cart control of an offer in the shop. Disabled while another offer is being activated. */
export function OfferCartControl({ promotion, onPressPurchase, isLarge = false }: OfferCartControlProps) {
  const { id, ecom, mainProduct, value, description } = promotion;
  const activating = useAppSelector(({ guidedPurchase }) => guidedPurchase.discountActivating);
  const isBuying = useAppSelector((state) => selectShopOffers(state).productBuying === pluOf(mainProduct?.plu));
  // The product's `id` and `stock` come from `ecom`, not from the offer itself. Memoising keeps
  // the object identical when only the activation or purchase state changes.
  const product = useMemo(
    () => ({ id: ecom?.id, stock: ecom?.stock, sku: mainProduct?.plu, totalPrice: value, description }),
    [ecom, mainProduct, value, description],
  );
  // While this offer itself is being activated, `isWaiting` may be true as well, and `CartControl`
  // then shows the spinner without fading. An offer for which `needsActivation` is false stays
  // usable during another one's activation.
  return (
    <CartControl
      product={product}
      onPressPurchase={onPressPurchase}
      isBusy={(activating !== null && activating === id) || isBuying}
      isWaiting={activating !== null && needsActivation(promotion)}
      isLarge={isLarge}
    />
  );
}
