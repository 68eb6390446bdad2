import { useCallback, useMemo } from 'react';

import { searchStoreProductById } from '@/core/shop/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useProductFunctions } from '@/features/checkout/cart/counter/useProductFunctions';
import { selectIsDeleted } from '@/features/checkout/cart/selectors';
import { objectEquals } from '@/utils/objects';

import { type ListedProduct, toCardProduct } from './cardProduct';

export interface ProductCardProps {
  readonly product: ListedProduct;
  readonly testID: string;
  /** Covers the card of a product that was removed from the cart. */
  readonly showDeleted?: boolean;
  /** Whether the card is one of a search's suggestions. */
  readonly isSuggestion?: boolean;
  readonly styleProps?: object;
}

/** Returns what a product's card shows, including its quantity in the cart, and the card's press handlers. */
export function useProductCard({ product, showDeleted = false, isSuggestion = false }: ProductCardProps) {
  const dispatch = useAppDispatch();
  const deleted = useAppSelector((state) => showDeleted && selectIsDeleted(state, product.id));
  const cardProduct = useMemo(() => toCardProduct(product), [product]);
  const { productQuantity, handleIncreaseProductQuantity, handleDecreaseProductQuantity } = useProductFunctions(
    cardProduct,
    isSuggestion,
  );

  const { id, name, sku, inmetroCode, sponsoredTag, trackingId } = product;
  const { uri, to, from } = cardProduct;
  const onPress = useCallback(
    () =>
      dispatch(
        searchStoreProductById({
          sponsoredTag,
          productId: id,
          productDescription: name,
          preview: { picture: uri, price: to, priceFrom: from, sku, inmetroCode },
          trackingId,
        }),
      ),
    [dispatch, id, name, sku, inmetroCode, uri, to, from, sponsoredTag, trackingId],
  );
  return {
    product: cardProduct,
    amount: productQuantity,
    deleted,
    isSuggestion,
    onPlus: handleIncreaseProductQuantity,
    onMinus: handleDecreaseProductQuantity,
    onPress,
  };
}

const noStyles = {};
const isSame = (a: object, b: object) => a === b || objectEquals({ ...a }, { ...b });

/** Compares by value, since lists recreate products and styles more often than these change. */
export const isSameCard = (before: ProductCardProps, after: ProductCardProps) =>
  before.showDeleted === after.showDeleted &&
  before.isSuggestion === after.isSuggestion &&
  before.testID === after.testID &&
  isSame(before.product, after.product) &&
  isSame(before.styleProps ?? noStyles, after.styleProps ?? noStyles);
