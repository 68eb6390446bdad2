/*
 * Lays out the product page in two phases. While `loading` is true, the screen draws from the
 * route's `opened` data through `ProductPreview`; afterwards `ProductInfo` mounts with the full
 * product. `ProductInfo` holds the index of the selected seller, and the offer at that index
 * decides which prices are sent to the instalment search. The Redux store supplies the card status
 * and the prices to compare with, so a change in either can start a new search.
 */
import { useDeferredValue, useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVAttributeGroupsEnum } from '@/core/enums/ZOVAttributeGroupsEnum';
import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { TextKey } from '@/core/getText';
import type { ProductFields, SellInfo } from '@/core/models/CategoryProduct';
import { whichDiscount } from '@/core/models/productPromotion';
import type { ProductDetailParams } from '@/core/navigation/shopParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { IS_RU } from '@/environments/brand';
import type { InstallmentPrices } from '@/features/catalogue/products/ProductService';
import { clearProductDeliveryOptions } from '@/features/checkout/schedule/actions';
import { createStyles } from '@/theme/createStyles';
import { objectEquals } from '@/utils/objects';

import { searchInstallmentOptions } from '../actions';
import { selectProductDetail } from '../selectors';
import { Attributes } from './Attributes';
import { BuyBox } from './BuyBox';
import { GPTBanner } from './GPTBanner';
import { attributesOf, InformationSections, valueOf } from './InformationSections';
import type { CardStamp } from './NurStamp';
import { ProductBasicInfo } from './ProductBasicInfo';
import { noStyles } from './productDetailStyles';
import { ProductGallery } from './ProductGallery';
import { ProductPreview } from './ProductPreview';
import type { BuyBoxProps } from './SellerBuyBox';

/**
 * Three of the buy box's props are left out and declared anew or built later: here the product may
 * be partial, and `nurStamp` is just the stamp's data. `ProductInfo` joins that data with `isNur`
 * from the store.
 */
interface Props extends Omit<BuyBoxProps, 'product' | 'nurStamp' | 'loading'> {
  readonly loading: boolean;
  /** Route params, with the data to show while the page loads. */
  readonly opened: Partial<ProductDetailParams> | undefined;
  readonly product: Partial<ProductFields>;
  readonly nurStamp?: CardStamp | undefined;
  /** Text key of the tag over the picture. */
  readonly tagText?: TextKey | undefined;
}

/**
 * A fraction of the price, so 0.2 takes 20% off.
 */
const CARD_DISCOUNT = 0.2;

/** Returns the offer's price, and its price with the brand's credit card. */
export function installmentPrices({ sellPrice, productPromotions }: SellInfo, isNur: boolean): InstallmentPrices {
  // Converted first, so that the arithmetic below works on a number.
  const price = Number(sellPrice);
  // The computed card price applies in the "ru" brand to card holders. A price of 100 gives
  // '80.00', a string because of `toFixed`; in other cases it is null, unless a promotion below
  // sets it.
  const prices = {
    productPrice: price,
    nurProductPrice: IS_RU && isNur ? (price - CARD_DISCOUNT * price).toFixed(2) : null,
  };
  // Promotions with a unit price replace the starting values, and if two have the same kind, the
  // later one wins. With a `sellPrice` of 50, `isNur` false and a PERCENT promotion at 45, the
  // result has 45 as `productPrice` and null as `nurProductPrice`.
  for (const promotion of productPromotions ?? []) {
    const { unitPrice } = promotion;
    // Without one, `sellPrice` already includes the discount.
    if (!unitPrice) continue;
    // Kinds other than the two below leave the prices as they are.
    const kind = whichDiscount(promotion);
    if (kind === Discount.NUR) Object.assign(prices, { nurProductPrice: unitPrice });
    if (kind === Discount.PERCENT) Object.assign(prices, { productPrice: unitPrice });
  }
  return prices;
}

/**
 * Key of the attribute in the VIDEO group whose value becomes the gallery's `videoUrl`.
 */
const LINK = 'link_video';

type InfoProps = Omit<Props, 'loading' | 'opened' | 'tagText'>;

/**
 * Mounted after loading has ended, which is why it can pass `loading={false}` to the buy box and
 * treat the partial product as complete.
 */
function ProductInfo({ product, nurStamp, style = noStyles, ...buyBox }: InfoProps) {
  const dispatch = useAppDispatch();
  const { isNur, isLoadingNur, installmentPrices: known } = useAppSelector(selectProductDetail);
  // Index into `sellInfos`, starting at the first seller. `BuyBox` gets the setter, and a new
  // choice changes `offer`, which runs the instalment effect again.
  const [checkedSeller, setCheckedSeller] = useState(0);
  // Renders the sections below the offer after the first frame, so that the product shows sooner.
  const isSeen = useDeferredValue(true, false);
  const { sellInfos, shelfList } = product;
  // Undefined if the product has no offers, in which case no search starts.
  const offer = sellInfos?.[checkedSeller];

  // A layout effect runs before the sections below request their quotes.
  useLayoutEffect(() => {
    dispatch(clearProductDeliveryOptions());
  }, [dispatch]);
  // Waits until the card status is known, since `isNur` can change the card price. The comparison
  // keeps the effect from repeating a search for the prices already in the store, which matters
  // because `known` is itself a dependency. Spreading a missing `known` gives an empty object,
  // which differs from `prices`, so the first search goes out.
  useEffect(() => {
    if (!offer || isLoadingNur) return;
    const prices = installmentPrices(offer, isNur);
    if (!objectEquals({ ...prices }, { ...known })) dispatch(searchInstallmentOptions(prices));
  }, [dispatch, offer, isLoadingNur, isNur, known]);

  return (
    <>
      <ProductBasicInfo product={product} />
      <BuyBox
        {...buyBox}
        loading={false}
        style={style}
        product={product as ProductFields}
        sellInfos={sellInfos}
        nurStamp={{ data: nurStamp, isNur }}
        checkedSeller={checkedSeller}
        setCheckedSeller={setCheckedSeller}
      />
      {isSeen && (
        <>
          <InformationSections {...product} />
          <GPTBanner shelfList={shelfList} />
        </>
      )}
    </>
  );
}

/**
 * Stands in for the product during loading. Its missing name reaches the gallery as an empty
 * string, which the gallery reads as loading.
 */
const noProduct: Partial<ProductFields> = {};

/** Product page of all shops. */
export function ProductDetailScreen({ loading, opened, tagText, ...info }: Props) {
  const { style = noStyles } = info;
  // Whatever product the props hold is ignored during loading, so that its details can't appear
  // under the name of the one being opened.
  const product = loading ? noProduct : info.product;
  const { name, attributes, attributeGroups, productImages } = product;
  // The code can show early, from the route's preview, and then comes from the product itself.
  const { inmetroCode } = loading ? (opened?.preview ?? {}) : product;
  return (
    <ScrollView
      // The next product starts at the top.
      key={opened?.productId}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      testID="checkout:product-datail:scroll"
    >
      <View style={styles.top}>
        <Attributes attributes={attributes} style={style} />
        <ProductGallery
          preview={opened?.preview?.picture}
          productImages={productImages ?? []}
          productName={name ?? ''}
          style={style}
          videoUrl={valueOf(attributesOf(attributeGroups, ZOVAttributeGroupsEnum.VIDEO), LINK)}
          tagText={loading ? undefined : tagText}
        />
        {!!inmetroCode && (
          <ZOVText
            v4
            textKey="store-product-detail:product-inmetro-code"
            textParams={{ inmetroCode }}
            style={styles.code}
          />
        )}
      </View>
      <View style={styles.inner}>
        {/* The key resets the state for the next product: selected seller, expanded text, entered postal code. */}
        {loading ? <ProductPreview opened={opened} /> : <ProductInfo key={product.id} {...info} />}
      </View>
    </ScrollView>
  );
}

const styles = createStyles({
  content: { paddingBottom: 24 },
  top: { paddingVertical: 8, backgroundColor: '$secondaryBackgroundColor' },
  code: { paddingHorizontal: 16, paddingTop: 8, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  inner: { paddingHorizontal: 16 },
});
