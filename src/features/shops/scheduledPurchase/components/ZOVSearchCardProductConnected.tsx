import { useMemo } from 'react';

import { ZOVScheduledPurchaseProductStatusEnum } from '@/core/enums/ZOVScheduledPurchaseProductStatusEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { type ListedProduct, toCardProduct } from '@/features/catalogue/products/card/cardProduct';
import { Product, type ProductCardStyles } from '@/features/catalogue/products/card/Product';

import { setProduct } from '../actions';
import { selectSubscription } from '../selectors';
import type { SubscriptionProduct } from '../Subscription';

interface Props {
  readonly product: ListedProduct;
  readonly isSuggestion?: boolean;
  readonly styleProps?: ProductCardStyles;
}

/** Converts a product of the catalogue to one of the scheduled purchase. */
function toSubscriptionProduct(product: ListedProduct): SubscriptionProduct {
  const { uri, description, to, from } = toCardProduct(product);
  return {
    sku: String(product.sku),
    qty: 0,
    unit_price: to,
    price_from: from,
    status: ZOVScheduledPurchaseProductStatusEnum.ACTIVE,
    name: description,
    image: uri,
  };
}

/** Search result with the counter that adds it to the scheduled purchase. */
export function ZOVSearchCardProductConnected({ product, ...look }: Props) {
  const dispatch = useAppDispatch();
  const known = useAppSelector((state) =>
    selectSubscription(state).products.find(({ sku }) => sku === String(product.sku)),
  );
  const card = useMemo(() => toCardProduct(product), [product]);
  const amount = known?.qty ?? 0;
  // Keeps the data that the scheduled purchase already has about the product.
  const change = (qty: number) => dispatch(setProduct({ ...(known ?? toSubscriptionProduct(product)), qty }));
  return (
    <Product
      {...look}
      product={card}
      amount={amount}
      onPlus={() => change(amount + 1)}
      onMinus={() => change(Math.max(amount - 1, 0))}
    />
  );
}
