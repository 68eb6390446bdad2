/*
 * Picks the one action that the foot of an offer card shows. In a guided purchase store that is
 * the cart control, or a link to the products if the offer spans several. Elsewhere an offer that
 * is activated or belongs to the store gets a status row, and the rest get the activation button.
 * That button reads the running activation from the state and its look from
 * `VerticalDiscountCardContext`, while every press is left to callbacks of the parent.
 */
import { use } from 'react';
import { View } from 'react-native';

import { ZOVBuyOnline } from '@/components/buttons/ZOVBuyOnline';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import type { OfferLabelProductType } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import type { Offer, OfferId } from '@/core/models/Offer';
import { useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { Motion } from '@/platform/modal/Motion';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { OfferCartControl } from './OfferCartControl';
import { isActivated, isStoreOffer } from './offerKind';
import { Tint } from './Tint';
import { VerticalDiscountCardContext } from './VerticalDiscountCardContext';

export interface ZOVDiscountCardFooterProps {
  readonly promotion: Offer;
  readonly offerLabelProductType: OfferLabelProductType;
  readonly isGuidedPurchaseStore: boolean;
  readonly onPressActivate: () => void;
  readonly onPressPurchase: (addToCart: () => void) => void;
  readonly onPressSeeProducts: () => void;
  readonly navigateToEcom: () => void;
}

/** Main action of an offer in its current state. */
export function ZOVDiscountCardFooter({
  promotion,
  offerLabelProductType,
  isGuidedPurchaseStore,
  onPressActivate,
  onPressPurchase,
  onPressSeeProducts,
  navigateToEcom,
}: ZOVDiscountCardFooterProps) {
  const isOfStore = isStoreOffer(offerLabelProductType);
  // Checked before the activation state, so in such a store even an offer that isn't activated yet
  // shows the cart control. `OfferCartControl` handles a single product, which is why an offer
  // with `isMultiplePlu` gets the link.
  if (isGuidedPurchaseStore) {
    return promotion.isMultiplePlu ? (
      <SeeProductsLink onPress={onPressSeeProducts} />
    ) : (
      <OfferCartControl promotion={promotion} onPressPurchase={onPressPurchase} />
    );
  }
  if (isOfStore || isActivated(promotion)) {
    // Passing undefined instead of the callback is what hides the online button in
    // `ActivatedOfferFooter`.
    return (
      <ActivatedOfferFooter
        isOfStore={isOfStore}
        onPressBuyOnline={promotion.isOnlineSellingAllowed ? navigateToEcom : undefined}
      />
    );
  }
  return <ActivateOfferButton offerId={promotion.id} onPress={onPressActivate} />;
}

/**
 * Only one activation runs at a time from these buttons, since each is disabled as long as
 * `discountActivating` isn't null. If offer 7 is being activated, its button shows the spinner at
 * full opacity, and the button of offer 8 is faded and can't be pressed.
 */
function ActivateOfferButton({ offerId, onPress }: { offerId: OfferId | undefined; onPress: () => void }) {
  const activating = useAppSelector(({ guidedPurchase }) => guidedPurchase.discountActivating);
  // The default label applies only if the dressing leaves the field undefined. The same label
  // serves as visible text and as accessibility label, so the two can't drift apart.
  const { button, buttonText, buttonTextLabel = 'common:activate-offer-upper' } = use(VerticalDiscountCardContext);
  const isBusy = activating === offerId;
  // The dressing's `button` comes after `activate` in the style list, so its background colour
  // replaces the default one.
  return (
    <ZOVTouchable
      onPress={onPress}
      disabled={activating !== null}
      accessibilityLabel={buttonTextLabel}
      accessibilityState={{ busy: isBusy, disabled: activating !== null }}
      style={[styles.button, styles.activate, button, activating !== null && !isBusy && styles.waiting]}
    >
      {isBusy ? (
        <ZOVLoader color="$tertiaryFontColor" size={16} style={styles.spinner} />
      ) : (
        <ZOVText
          v4
          bold
          maxFontSizeMultiplier={maxFontScale.line}
          textKey={buttonTextLabel}
          style={[styles.activateText, buttonText]}
        />
      )}
    </ZOVTouchable>
  );
}

interface ActivatedProps {
  readonly isOfStore: boolean;
  readonly onPressBuyOnline: (() => void) | undefined;
}

/**
 * `Tint` is rendered before the row and so lies behind it. It fills the outer View, whose
 * `overflow: 'hidden'` cuts it to the rounded corners. For a store offer an empty View stands in
 * for the text: with `space-between`, a lone child would move to the left edge, whereas now the
 * online button stays on the right.
 */
const ActivatedOfferFooter = ({ isOfStore, onPressBuyOnline }: ActivatedProps) => (
  <View style={styles.activated}>
    {/* Doesn't fade in, or the card would be blank between the button and the text. */}
    {!isOfStore && <Tint />}
    <Motion play="fadeIn" durationMs={200} style={[styles.row, isOfStore && styles.plain]}>
      {isOfStore ? (
        <View />
      ) : (
        <ZOVText
          v4
          semiBold
          maxFontSizeMultiplier={maxFontScale.line}
          textKey="new-vertical-discountcard:activated"
          style={styles.activatedText}
        />
      )}
      {onPressBuyOnline && <ZOVBuyOnline onPress={onPressBuyOnline} />}
    </Motion>
  </View>
);

const SeeProductsLink = ({ onPress }: { onPress: () => void }) => (
  <ZOVTouchable
    onPress={onPress}
    accessibilityLabel="discount-card:see-products"
    accessibilityRole="link"
    style={styles.button}
  >
    <ZOVText v4 semiBold textKey="discount-card:see-products" style={styles.link} />
  </ZOVTouchable>
);

/**
 * `button` and `row` are both 40 high, so the switch from button to status text doesn't move the
 * card's content. Change them together, along with `foot` in the card, which reserves the same
 * height.
 */
const styles = createStyles({
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
  },
  activate: { backgroundColor: '$secondaryColorV2Colors' },
  waiting: { opacity: 0.4 },
  spinner: { height: 16 },
  activateText: { fontSize: 14, color: '$tertiaryFontColor' },
  activated: { borderRadius: '$defaultBorderRadiusMediumV2Borders', overflow: 'hidden' },
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  // Without a background the content aligns with the rest of the card.
  plain: { paddingHorizontal: 0 },
  activatedText: {
    fontSize: 14,
    color: brandSelect({ ru: '$primaryDarkColorV2Colors', ke: '$secondaryDarkColorV2Colors' }),
  },
  link: { fontSize: 14, color: '$primaryColorV2Colors' },
});
