/*
 * Joins a product's data and handlers from useProductCard with the layout in Product. The memo
 * compares props through isSameCard, while changes in the store still reach the card through its
 * hooks.
 */
import { memo } from 'react';

import { useIsDriveThruDelivery } from '@/features/checkout/deliveryOptions/useIsDriveThruDelivery';

import { Product, type ProductCardStyles } from './Product';
import { isSameCard, type ProductCardProps, useProductCard } from './useProductCard';

interface Props extends ProductCardProps {
  readonly isSponsored?: boolean | undefined;
  readonly styleProps?: ProductCardStyles;
}

/** Product card of a list: a press opens the product, the counter changes the cart. */
export const ZOVCardProduct = memo(function ZOVCardProduct({ isSponsored = false, styleProps, ...card }: Props) {
  // Picking up matters only for products with `fromCDNal`, which are then marked as delivery only.
  const isPickUp = useIsDriveThruDelivery();
  return (
    <Product
      {...useProductCard(card)}
      isDeliveryOnly={isPickUp && !!card.product.fromCDNal}
      isSponsored={isSponsored}
      styleProps={styleProps}
      testID={card.testID}
    />
  );
}, isSameCard);
