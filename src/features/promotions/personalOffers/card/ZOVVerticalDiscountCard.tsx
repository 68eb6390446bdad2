/*
 * Draws the tile of one offer and opens its details in a modal. The parent supplies the footer
 * component and the callbacks, and the card adds only the open state, the analytics reports and
 * the look from `VerticalDiscountCardContext`. The same tile is rendered in two ways: normally its
 * parts are pressed one by one, while with a screen reader the whole tile becomes a single control
 * with one spoken label. Presses on the product, the details link and the footer's product link
 * all lead to the same `open` function.
 */
import { type ComponentType, use, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { NavigationAnalytics } from '@/analytics/events/NavigationAnalytics';
import { routes } from '@/analytics/routeHistory';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVOfferLabel } from '@/components/offers/ZOVOfferLabel';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import type { OfferLabelProductType } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import type { Offer } from '@/core/models/Offer';
import type { PromotionLabelValues } from '@/core/models/offerPromotion';
import { getProductUnitTypeDescription } from '@/core/models/products';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { useAppSelector } from '@/core/state';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import type { OfferProductsActions } from '../detail/OfferProductsActions';
import { ZOVDiscountDetailModal } from '../detail/ZOVDiscountDetailModal';
import { DISCOUNT_CARD } from './offerCardSize';
import { cardRibbonOf, isActivated, isStoreOffer } from './offerKind';
import { spokenCard } from './spokenOffer';
import { VerticalDiscountCardContext } from './VerticalDiscountCardContext';
import type { ZOVDiscountCardFooterProps } from './ZOVDiscountCardFooter';

export interface ZOVVerticalDiscountCardProps extends OfferProductsActions {
  readonly promotion: Offer;
  readonly promoValues: PromotionLabelValues | null;
  readonly offerLabelProductType: OfferLabelProductType;
  readonly isGuidedPurchaseStore: boolean;
  readonly onPressActivate: () => void;
  readonly onPressPurchase: (addToCart: () => void) => void;
  readonly navigateToEcom: (offer: Offer) => void;
  /**
   * Handed in by the parent, so this module needs just the type of the footer's props and the
   * footer can be swapped without touching the card.
   */
  readonly CardFooter: ComponentType<ZOVDiscountCardFooterProps>;
  readonly style?: StyleProp<ViewStyle>;
}

const { GUIDED_PURCHASE, GUIDED_PURCHASE_DETAIL } = ECOM_STACK.SCREEN;

/** The details open in a modal, not on a route, so analytics needs a manual report. */
const reportScreen = (screenName: string, params: object = {}) =>
  NavigationAnalytics.openScreen({
    screenName,
    previousScreenName: routes.currentRoute.name,
    currentRoute: { name: screenName, params },
    shouldUpdateRouteManually: true,
  });

/**
 * Spread into the card's texts so that a large system font can't push the content out of the fixed
 * layout.
 */
const capped = { v4: true, maxFontSizeMultiplier: maxFontScale.line } as const;

/**
 * The props not named here are collected in `productsActions` and go on to the modal unread. A
 * prop added to `OfferProductsActions` thus reaches the modal without a change in this component.
 */
export function ZOVVerticalDiscountCard({
  promotion,
  promoValues,
  offerLabelProductType,
  isGuidedPurchaseStore,
  onPressActivate,
  onPressPurchase,
  navigateToEcom,
  CardFooter,
  style,
  ...productsActions
}: ZOVVerticalDiscountCardProps) {
  const [isDetailOpen, setDetailOpen] = useState(false);
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const dressing = use(VerticalDiscountCardContext);
  const isOfStore = isStoreOffer(offerLabelProductType);

  // The previous screen in the report is read from `routes.currentRoute` at the moment of the
  // call. `close` reports the list screen again, so each way out of the modal must go through it,
  // or analytics would stay on the detail screen.
  const open = () => {
    setDetailOpen(true);
    reportScreen(GUIDED_PURCHASE_DETAIL, { analyticParams: { description: promotion.description } });
  };
  const close = () => {
    setDetailOpen(false);
    reportScreen(GUIDED_PURCHASE);
  };
  // The footer and the modal call this without arguments, so the offer is bound here.
  const openInShop = () => navigateToEcom(promotion);

  // The spoken text is put together only while a screen reader is active, as nothing else uses it.
  const label = useMemo(
    () => (isReadOut ? spokenCard(promotion, offerLabelProductType) : ''),
    [isReadOut, promotion, offerLabelProductType],
  );
  // Decides what a press on the whole tile does for a screen reader: it activates an offer that
  // still needs it, and otherwise opens the details. Store offers never need activation.
  const needsActivation = !isOfStore && !isActivated(promotion);

  // The product area is disabled while the tile is read out, because the surrounding touchable
  // then takes the press. Without `promoValues` the first label is left out, but its View stays
  // and keeps a minimum height of 36. The second label, a price without a promotion type, appears
  // just in a guided purchase store or for a store offer.
  const tile = (
    <>
      <ZOVCard base style={[styles.card, dressing.card]}>
        <ZOVTouchable
          onPress={open}
          disabled={isReadOut}
          avoidOpacityOnScroll
          accessibilityLabel={promotion.description ?? ''}
          style={styles.product}
        >
          <View style={styles.pictureRoom}>
            <ZOVImage source={{ uri: promotion.image }} resizeMode="contain" style={styles.picture} />
          </View>
          <ZOVText {...capped} medium textKey={promotion.description} numberOfLines={3} style={styles.name} />
        </ZOVTouchable>
        <View style={styles.value}>
          {promoValues && (
            <ZOVOfferLabel
              values={promoValues}
              type={promotion.dynamicType?.code ?? ''}
              offerLabelProductType={offerLabelProductType}
            />
          )}
        </View>
        {!isOfStore && <LimitRow promotion={promotion} onPressDetails={open} />}
        {(isGuidedPurchaseStore || isOfStore) && promoValues && (
          <View style={styles.price}>
            <ZOVOfferLabel
              values={promoValues}
              type={undefined}
              offerLabelProductType={offerLabelProductType}
              verticalPrice
            />
          </View>
        )}
        <View style={styles.foot}>
          <CardFooter
            promotion={promotion}
            offerLabelProductType={offerLabelProductType}
            isGuidedPurchaseStore={isGuidedPurchaseStore}
            onPressActivate={onPressActivate}
            onPressPurchase={onPressPurchase}
            onPressSeeProducts={open}
            navigateToEcom={openInShop}
          />
        </View>
      </ZOVCard>
      {cardRibbonOf(promotion)}
    </>
  );

  // Hiding the inner tile from accessibility keeps the reader from stopping at its single parts,
  // which the label already covers. The modal is a sibling of the tile, since inside the hidden
  // View it couldn't be read out either. It is mounted only while open, so it starts with fresh
  // state each time. `productsActions` is spread first, which lets the props after it win.
  return (
    <>
      {isReadOut ? (
        <ZOVTouchable
          onPress={needsActivation ? onPressActivate : open}
          accessibilityLabel={label}
          accessibilityRole={needsActivation ? 'button' : 'link'}
          style={[styles.tile, style]}
        >
          <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.fill}>
            {tile}
          </View>
        </ZOVTouchable>
      ) : (
        <View style={[styles.tile, style]}>{tile}</View>
      )}
      {isDetailOpen && (
        <ZOVDiscountDetailModal
          {...productsActions}
          visible
          promotion={promotion}
          productType={offerLabelProductType}
          isGuidedPurchaseStore={isGuidedPurchaseStore}
          onPressActivate={onPressActivate}
          onPressPurchase={onPressPurchase}
          navigateToEcom={openInShop}
          onClose={close}
        />
      )}
    </>
  );
}

/**
 * The limit is passed twice, as the number itself and to choose the description of the unit. The
 * default of 0 covers an undefined `buyLimit` but not null.
 */
function LimitRow({ promotion, onPressDetails }: { promotion: Offer; onPressDetails: () => void }) {
  const { buyLimit = 0, endDateFormatted, mainProduct } = promotion;
  const limit = {
    unitLimit: buyLimit,
    unitType: getProductUnitTypeDescription(mainProduct?.unit, buyLimit),
    endDate: endDateFormatted,
  };
  return (
    <View style={styles.limitRow}>
      <ZOVText
        {...capped}
        textKey="new-vertical-discountcard:limit-and-end-date"
        textParams={limit}
        numberOfLines={2}
        style={styles.limit}
      />
      <ZOVTouchable
        onPress={onPressDetails}
        accessibilityLabel="new-vertical-discountcard:detail"
        accessibilityRole="link"
        hitSlop={LINK_SLOP}
      >
        <ZOVText {...capped} semiBold underline textKey="new-vertical-discountcard:detail" style={styles.link} />
      </ZOVTouchable>
    </View>
  );
}

/**
 * With the line height of 16, the 14 above and below make the small link 44 high to the touch.
 */
const LINK_SLOP = { top: 14, bottom: 14, left: 12, right: 12 };

/**
 * The picture area and its parent `product` have `flex: 1` and take the height that the other rows
 * leave. Extra rows such as the limit or the price therefore shrink the room around the picture,
 * while the tile keeps the size given by `DISCOUNT_CARD` and the foot its fixed 40.
 */
const styles = createStyles({
  tile: DISCOUNT_CARD,
  fill: { flex: 1 },
  card: { flex: 1, paddingTop: 16 },
  product: { flex: 1 },
  pictureRoom: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 96, height: 96 },
  name: { lineHeight: 20, color: '$graphiteV2Colors' },
  // Offsets the label's own margin of 4.
  value: { minHeight: 36, marginTop: 8, marginHorizontal: -4, justifyContent: 'center', alignItems: 'flex-start' },
  limitRow: { marginTop: 4, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 4 },
  limit: { flex: 1, fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  link: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  price: { marginTop: 4, marginHorizontal: -4 },
  foot: { height: 40, marginTop: 16 },
});
