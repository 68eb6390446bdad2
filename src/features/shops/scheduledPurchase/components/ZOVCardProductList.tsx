import { getStoreTheme } from '@/core/shop/storeTheme';
import { useAppDispatch } from '@/core/state';

import { setProduct } from '../actions';
import type { SubscriptionProduct } from '../Subscription';
import { CardProduct } from './CardProduct';

interface Props {
  readonly product: SubscriptionProduct;
  /** Contains the current version of the product. */
  readonly subscriptionProducts: readonly SubscriptionProduct[];
  /** Shop whose colours the card uses. */
  readonly ecomType?: string | undefined;
  readonly first?: boolean;
  readonly last?: boolean;
}

/** Product of the scheduled purchase that is being created. */
export function ZOVCardProductList({ product, subscriptionProducts, ecomType, first = false, last = false }: Props) {
  const dispatch = useAppDispatch();
  const quantity = subscriptionProducts.find(({ sku }) => sku === product.sku)?.qty ?? 0;
  return (
    <CardProduct
      product={product}
      onPlus={() => dispatch(setProduct({ ...product, qty: quantity + 1 }))}
      onMinus={() => dispatch(setProduct({ ...product, qty: Math.max(quantity - 1, 0) }))}
      first={first}
      last={last}
      storeTheme={getStoreTheme(ecomType)}
    />
  );
}
