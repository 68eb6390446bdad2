/*
 * Connects a listed product to the store and hands the result to Product for drawing. The listed
 * product is turned into the card's shape once per product object, and that shape also goes to the
 * cart hook, which returns the quantity and the two counter handlers. A press dispatches the
 * search for the product by its id. The memo comparison at the end looks at the content of product
 * and styles, so that long lists redraw fewer cards.
 */
import { memo, useCallback, useMemo } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectIsDeleted } from '@/features/cart/selectors';
import { useProductFunctions } from '@/features/cart/useProductFunctions';
import { useIsDriveThruDelivery } from '@/features/deliveryOptions/useIsDriveThruDelivery';
import { searchStoreProductById } from '@/features/productDetail/actions';
import { objectEquals } from '@/utils/objects';

import { type ListedProduct, toCardProduct } from './cardProduct';
import { Product, type ProductCardStyles } from './Product';

interface Props {
  readonly product: ListedProduct;
  readonly testID: string;
  /** Covers what the customer has taken out of the cart. */
  readonly showDeleted?: boolean;
  /** Stands among the suggestions of a search. */
  readonly isSuggestion?: boolean;
  readonly isSponsored?: boolean | undefined;
  readonly styleProps?: ProductCardStyles;
}

/**
 * One shared object, so that cards without styles get the same default at each render.
 */
const noStyles: ProductCardStyles = {};
/**
 * The same object settles it at once; otherwise copies of both objects' own properties are
 * compared.
 */
const isSame = (a: object, b: object) => a === b || objectEquals({ ...a }, { ...b });

/** A product in a list: a press opens it, the counter puts it into the cart. */
export const ZOVCardProduct = memo(
  function ZOVCardProduct({
    product,
    testID,
    showDeleted = false,
    isSuggestion = false,
    isSponsored = false,
    styleProps = noStyles,
  }: Props) {
    const dispatch = useAppDispatch();
    // Without showDeleted the selector ends at false and never looks at the cart for this product.
    const isDeleted = useAppSelector((state) => showDeleted && selectIsDeleted(state, product.id));
    const isPickUp = useIsDriveThruDelivery();
    // toCardProduct makes a new object at each call; the memo keeps one identity for the hook and
    // for Product while the listed product stays the same.
    const cardProduct = useMemo(() => toCardProduct(product), [product]);
    const { productQuantity, handleIncreaseProductQuantity, handleDecreaseProductQuantity } = useProductFunctions(
      cardProduct,
      isSuggestion,
    );

    const { id, name, sponsoredTag, trackingId } = product;
    // Keeps its identity until one of these fields changes, not whenever the product object is
    // made anew.
    const open = useCallback(
      () => dispatch(searchStoreProductById({ sponsoredTag, productId: id, productDescription: name, trackingId })),
      [dispatch, id, name, sponsoredTag, trackingId],
    );

    // The delivery-only label needs both conditions: the order is collected and the product has
    // fromCDNal set.
    return (
      <Product
        product={cardProduct}
        amount={productQuantity}
        deleted={isDeleted}
        isSuggestion={isSuggestion}
        isDeliveryOnly={isPickUp && !!product.fromCDNal}
        isSponsored={isSponsored}
        onPlus={handleIncreaseProductQuantity}
        onMinus={handleDecreaseProductQuantity}
        onPress={open}
        styleProps={styleProps}
        testID={testID}
      />
    );
  },
  // A list makes its products and styles anew more often than they change.
  (before, after) =>
    before.showDeleted === after.showDeleted &&
    before.isSuggestion === after.isSuggestion &&
    before.testID === after.testID &&
    isSame(before.product, after.product) &&
    isSame(before.styleProps ?? noStyles, after.styleProps ?? noStyles),
);
