/*
 * Draws one seller's offer from top to bottom: seller, price, card stamp, label, counter and
 * freight. The product and the seller's offer are merged into one object for the cart hooks, which
 * return the quantity and the handlers for the counter. The freight section gets its quantity from
 * a separate hook, so that it follows the cart and not the presses. The card stamp depends on both
 * the customer's status and the offer's promotions.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVProductPromotionTypeEnum } from '@/core/enums/ZOVProductPromotionTypeEnum';
import { getText } from '@/core/getText';
import type { ProductFields, SellInfo } from '@/core/models/CategoryProduct';
import { IS_KE } from '@/environments/brand';
import type { InstallmentOption } from '@/features/catalogue/products/ProductService';
import { useProductFunctions, useProductQuantity } from '@/features/checkout/cart/counter/useProductFunctions';
import { createStyles } from '@/theme/createStyles';

import { Counter } from './Counter';
import { DeliveryOptions } from './DeliveryOptions';
import { type CardStamp, NurStamp } from './NurStamp';
import { OfferLabel } from './OfferLabel';
import { PriceInfo } from './PriceInfo';
import type { ProductDetailStyles } from './productDetailStyles';

/** Props that the boxes of all sellers share. */
export interface BuyBoxProps {
  /**
   * The product that the offers belong to. Its `id` is used for the cart and for freight, along
   * with the seller's own id.
   */
  readonly product: ProductFields;
  /** Empty until the cart is loaded. */
  readonly cart: object | null | undefined;
  readonly showCounter?: boolean | undefined;
  readonly loading: boolean;
  readonly style?: ProductDetailStyles | undefined;
  /**
   * `data` is what the stamp shows, and `isNur` is the customer's card status. Without `data`
   * there is no stamp, whatever the status.
   */
  readonly nurStamp: { readonly data: CardStamp | undefined; readonly isNur: boolean };
  readonly canDeliveryOptions3PCallAPIWhenOpenScreen?: boolean | undefined;
  readonly isLoadingInstallmentOptions?: boolean | undefined;
  readonly productInstallmentOptions?: readonly InstallmentOption[] | undefined;
  readonly fastSelectionQuantities?: readonly number[] | undefined;
  /**
   * Freight is shown unless this is true, so leaving it out shows freight.
   */
  readonly hideDeliveryOptions?: boolean | undefined;
}

/**
 * The label and the name are separate text parts, so that just the name is bold. A missing or
 * empty name renders nothing.
 */
const SellerInfo = ({ sellerName }: { readonly sellerName: string | null | undefined }) =>
  sellerName ? (
    <ZOVTextBlock
      v4
      texts={[{ textKey: `${getText('store-product-detail:seller')} ` }, { textKey: sellerName, bold: true }]}
      commonTextStyle={styles.seller}
    />
  ) : null;

/** The card's discount is a price of the product in "ru", and a promotion of the offer in "ke". */
function cardStampOf(isNur: boolean, { productPromotions }: SellInfo) {
  // If several promotions carry the card's seal, the last one counts. Outside "ke" the promotions
  // aren't searched, and the percentage stays undefined.
  const ofCard = IS_KE
    ? productPromotions?.findLast(({ promotionSealColor }) => promotionSealColor === ZOVProductPromotionTypeEnum.NUR)
    : undefined;
  // In "ke", a card promotion of 15 gives `isShown` true and `percent` 15 even if `isNur` is
  // false. In "ru", the result depends on `isNur` alone.
  return { isShown: isNur || !!ofCard, percent: ofCard?.promotionPercentOff };
}

interface Props extends BuyBoxProps {
  readonly seller: SellInfo;
  /**
   * The seller's name is drawn here just for a sole seller.
   */
  readonly isOneSeller: boolean;
}

/** Price, discounts, counter and freight of one seller's offer. */
export function SellerBuyBox({
  seller,
  isOneSeller,
  product,
  cart,
  showCounter,
  loading,
  style,
  nurStamp,
  canDeliveryOptions3PCallAPIWhenOpenScreen,
  isLoadingInstallmentOptions,
  productInstallmentOptions,
  fastSelectionQuantities,
  hideDeliveryOptions,
}: Props) {
  // For analytics, which report both texts: the offer's name is the seller's, and the page's description is HTML.
  const bought = useMemo(
    () => ({ ...product, ...seller, id: product.id, name: product.name, description: product.name }),
    [product, seller],
  );
  // In `bought` the order of the spreads matters: the seller's fields, such as `sellPrice`,
  // replace the product's, and then the product's `id` and `name` are put back. Without that,
  // fields of the same name in the offer would identify the item. The memo keeps the object the
  // same until the product or seller changes.
  const { productQuantity, handleIncreaseProductQuantity, handleDecreaseProductQuantity } = useProductFunctions(bought);
  // The quantity in the cart, since the shown one would request a new freight quote with each press.
  const quantityInCart = useProductQuantity(product.id, seller.sellerId);
  // Decides whether the offer qualifies for the stamp. `NurStamp` also needs `nurStamp.data` to
  // render.
  const stamp = cardStampOf(nurStamp.isNur, seller);
  return (
    <View>
      {isOneSeller && <SellerInfo sellerName={seller.name} />}
      <PriceInfo
        product={seller}
        productInstallmentOptions={productInstallmentOptions}
        isLoadingInstallmentOptions={isLoadingInstallmentOptions}
      />
      {nurStamp.data && stamp.isShown && <NurStamp nur={nurStamp.data} promotionPercentOff={stamp.percent} />}
      <OfferLabel product={seller} style={style} />
      <Counter
        product={seller}
        loading={loading}
        style={style}
        handleOnPlus={handleIncreaseProductQuantity}
        handleOnMinus={handleDecreaseProductQuantity}
        cart={cart}
        showCounter={showCounter}
        productQuantityInCart={productQuantity}
        fastSelectionQuantities={fastSelectionQuantities}
      />
      {!hideDeliveryOptions && (
        <DeliveryOptions
          sellType={seller.sellType}
          sellerId={seller.sellerId}
          sellerName={seller.name}
          storeId={seller.storeId}
          productId={product.id}
          productIsNal={product.isNal}
          productFromCDNal={!!product.fromCDNal}
          productQuantityInCart={quantityInCart}
          deliveryOptions3PCallAPIWhenOpenScreen={canDeliveryOptions3PCallAPIWhenOpenScreen}
        />
      )}
    </View>
  );
}

const styles = createStyles({ seller: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' } });
