/*
 * Puts together the part of the details that single and multiple product offers share: ribbon,
 * picture, description, label, prices, conditions and activation. Two facts drive most choices:
 * whether the offer belongs to the store, derived from productType, and whether it is activated,
 * derived from the promotion. With a screen reader, TextBlock turns the description into one
 * spoken element that can also activate the offer. The component holds no state and reports
 * activation through onPressActivate alone.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVDetailOfferLabel } from '@/components/offers/ZOVDetailOfferLabel';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import type { OfferLabelProductType } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import type { Offer } from '@/core/models/Offer';
import type { PromotionLabelValues } from '@/core/models/offerPromotion';
import { useAppSelector } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { detailRibbonOf, isActivated, isStoreOffer } from '../card/offerKind';
import { spokenDetail } from '../card/spokenOffer';
import { ActivationDetailSection } from './ActivationDetailSection';
import { PromotionInfoSection } from './PromotionInfoSection';

/**
 * Also the base of the props for the multiple product view, which passes what it doesn't use
 * itself on to the banner.
 */
export interface ZOVPromotionDetailBannerProps {
  readonly promotion: Offer;
  readonly productType: OfferLabelProductType;
  readonly guidedPurchaseStore: boolean;
  /**
   * Called from here only by TextBlock, when a screen reader is active, the offer isn't the
   * store's own and it isn't activated yet.
   */
  readonly onPressActivate: () => void;
}

/** Details of an offer above its list of products. */
export const ZOVPromotionDetailBanner = memo(function ZOVPromotionDetailBanner({
  promotion,
  productType,
  guidedPurchaseStore,
  onPressActivate,
}: ZOVPromotionDetailBannerProps) {
  // The default turns a missing isMultiplePlu into false, so such an offer is treated as a single
  // product and shows the code of mainProduct. promoValues may be missing, which hides both the
  // label and the price row.
  const { promoValues, isMultiplePlu = false, mainProduct } = promotion;
  // A store offer counts as active in the info section without any activation, and its prices show
  // outside a guided purchase store too.
  const isOfStore = isStoreOffer(productType);
  const activated = isActivated(promotion);

  // The price row needs a discount price and also a store offer or a guided purchase store. An
  // offer that has a discount price but meets neither of the latter shows its label alone. With
  // large text the picture moves above the description, which then gets the full width.
  return (
    <View>
      {detailRibbonOf(promotion)}
      <View style={[styles.head, useHasLargeText() && styles.stacked]}>
        <ZOVImage source={{ uri: promotion.image }} resizeMode="contain" style={styles.picture} />
        <TextBlock promotion={promotion} productType={productType} onPressActivate={onPressActivate}>
          <ZOVText v4 medium textKey={promotion.description} numberOfLines={3} style={styles.name} />
          {!isMultiplePlu && (
            <View style={styles.code}>
              <ZOVText v4 textKey="fidelity:guided-purchase:promotion-detail:plu-code:label" style={styles.codeText} />
              <ZOVText v4 textKey={mainProduct?.plu} style={styles.codeText} />
            </View>
          )}
          {promoValues && (
            <View style={styles.value}>
              <ZOVDetailOfferLabel
                type={promotion.dynamicType?.code ?? ''}
                values={promoValues}
                productType={productType}
              />
            </View>
          )}
        </TextBlock>
      </View>
      {promotion.prohibitedToMinors && (
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.minors}>
          <ZOVIcon name="prohibited-to-minors" size={24} />
          <ZOVText v4 textKey="common:prohibited-sale-minors" style={styles.minorsText} />
        </View>
      )}
      {(isOfStore || guidedPurchaseStore) && promoValues?.hasDiscountPrice && <PriceRow {...promoValues} />}
      <PromotionInfoSection
        productUnit={mainProduct?.unit}
        itemLimit={promotion.buyLimit}
        itemUsedLimit={promotion.buyLimitUsed}
        date={promotion.endDateFormatted}
        offer={isOfStore}
        promotionActive={activated || isOfStore}
        multiplePlu={isMultiplePlu}
        promotionCode={promotion.code}
        guidedPurchaseStore={guidedPurchaseStore}
      />
      <ActivationDetailSection
        activationDate={promotion.activatedDateFormatted}
        activationTime={promotion.activatedTimeFormatted}
        days={promotion.endDateDays ?? 0}
        multiplePlu={isMultiplePlu}
        ecom={isOfStore}
        activated={activated}
        products={!!promotion.products?.length}
        nur={!!promotion.isNur}
      />
    </View>
  );
});

/**
 * Leaves out guidedPurchaseStore, since what is spoken and whether a press activates don't depend
 * on it here.
 */
interface TextBlockProps extends Omit<ZOVPromotionDetailBannerProps, 'guidedPurchaseStore'> {
  readonly children: ReactNode;
}

/** With a screen reader this block describes the whole offer, and a press activates it. */
function TextBlock({ promotion, productType, onPressActivate, children }: TextBlockProps) {
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  // Without a screen reader the texts are a plain view, so touching them does nothing.
  if (!isReadOut) return <View style={styles.texts}>{children}</View>;

  // Replaces the texts of the children for the screen reader, though they are still drawn. It is
  // built after the early return, so the work is skipped when nobody listens.
  const label = spokenDetail(promotion, productType);
  // A store offer isn't activated from here, so it is announced as a header instead of something
  // to press.
  if (isStoreOffer(productType)) {
    return (
      <View accessible accessibilityRole="header" accessibilityLabel={label} style={styles.texts}>
        {children}
      </View>
    );
  }
  // Disabled once the offer is activated, so a second press can't call onPressActivate again. The
  // label is still set.
  return (
    <ZOVTouchable
      onPress={onPressActivate}
      disabled={isActivated(promotion)}
      accessibilityLabel={label}
      accessibilityRole="none"
      style={styles.texts}
    >
      {children}
    </ZOVTouchable>
  );
}

/**
 * The discount price is shown without a check, so the caller has to test hasDiscountPrice first.
 * The old price depends on hasOriginalPrice. Being accessible as a whole, the row lets a screen
 * reader take both prices in one step.
 */
const PriceRow = ({ hasOriginalPrice, originalPrice, discountPrice }: PromotionLabelValues) => (
  <View accessible style={styles.prices}>
    {hasOriginalPrice && (
      <View style={styles.oldPrice}>
        <ZOVText v4 textKey="promotion:price:from" style={styles.oldText} />
        <ZOVText
          v4
          textKey="new-vertical-discountcard:absolute-discount"
          textParams={{ absolute: originalPrice }}
          style={[styles.oldText, styles.struck]}
        />
      </View>
    )}
    <ZOVText v4 bold textKey="promotion:price:to" textParams={{ price: discountPrice }} style={styles.newPrice} />
  </View>
);

/**
 * The second set overrides nothing but the picture, which shrinks from 104 to 70 on each side.
 */
const styles = createStyles(
  {
    head: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 12 },
    stacked: { flexDirection: 'column', alignItems: 'stretch' },
    picture: { width: 104, height: 104 },
    texts: { flex: 1 },
    name: { lineHeight: 20, color: '$graphiteV2Colors' },
    code: { flexDirection: 'row' },
    codeText: { fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
    value: { marginTop: 8 },
    minors: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
    minorsText: { flex: 1, fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 8, marginTop: 12 },
    oldPrice: { flexDirection: 'row' },
    oldText: { fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
    struck: { textDecorationLine: 'line-through' },
    newPrice: { lineHeight: 24, color: '$leadV2Colors' },
  },
  { picture: { width: 70, height: 70 } },
);
