/*
 * Chooses what stands at the bottom of an offer's details: the cart control, the activation button
 * or nothing. The choice depends only on the props, and both variants share the same strip. The
 * activation button also reads the store, to see whether an activation is running, and a context
 * that can change its look and label.
 */
import { use } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import type { OfferLabelProductType } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import type { Offer } from '@/core/models/Offer';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { OfferCartControl } from '../card/OfferCartControl';
import { isActivated, isStoreOffer } from '../card/offerKind';
import { VerticalDiscountCardContext } from '../card/VerticalDiscountCardContext';

interface DetailModalFooterProps {
  readonly promotion: Offer;
  readonly productType: OfferLabelProductType;
  /**
   * Decides between the two variants: if true, the activation button never appears.
   */
  readonly isGuidedPurchaseStore: boolean;
  /** Whether the products of an offer for several products are loaded. */
  readonly hasProducts: boolean;
  readonly onPressActivate: () => void;
  /**
   * Receives the function that adds the offer to the cart, so the handler can decide when to run
   * it.
   */
  readonly onPressPurchase: (addToCart: () => void) => void;
}

export function DetailModalFooter({
  promotion,
  productType,
  isGuidedPurchaseStore,
  hasProducts,
  onPressActivate,
  onPressPurchase,
}: DetailModalFooterProps) {
  // Comes first because it holds for both variants: an offer for several products gets no footer
  // until they are loaded.
  if (promotion.isMultiplePlu && !hasProducts) return null;
  if (isGuidedPurchaseStore) {
    // Even with its products loaded, an offer for several products has no cart control here.
    return promotion.isMultiplePlu ? null : <ShopFooter promotion={promotion} onPressPurchase={onPressPurchase} />;
  }
  // Only an offer that is neither the store's own nor already activated still needs the button.
  if (isStoreOffer(productType) || isActivated(promotion)) return null;
  return <ModalActivateFooter promotion={promotion} onPress={onPressActivate} />;
}

const ShopFooter = (props: Pick<DetailModalFooterProps, 'promotion' | 'onPressPurchase'>) => (
  <View style={styles.strip}>
    <OfferCartControl {...props} isLarge />
  </View>
);

function ModalActivateFooter({ promotion, onPress }: { promotion: Offer; onPress: () => void }) {
  // Id of the offer being activated, or null if none is. The button is disabled during any
  // activation, not just its own: while offer 7 is activating, offer 7 shows the spinner, and
  // offer 8 keeps its text but is dimmed.
  const activating = useAppSelector(({ guidedPurchase }) => guidedPurchase.discountActivating);
  // The default label applies only if the context leaves `buttonTextLabel` undefined.
  const { button, buttonText, buttonTextLabel = 'common:activate-offer-upper' } = use(VerticalDiscountCardContext);
  // With a screen reader, the upper part of the details is the activation button.
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const isBusy = activating === promotion.id;
  // Hides the whole strip from the screen reader, including its children, so that the activation
  // isn't offered twice. `importantForAccessibility` is the Android setting for this.
  return (
    <View
      aria-hidden={isReadOut}
      importantForAccessibility={isReadOut ? 'no-hide-descendants' : 'auto'}
      style={styles.strip}
    >
      <ZOVTouchable
        onPress={onPress}
        disabled={activating !== null}
        accessibilityLabel={buttonTextLabel}
        accessibilityState={{ busy: isBusy, disabled: activating !== null }}
        style={[styles.activate, button, activating !== null && !isBusy && styles.waiting]}
      >
        {isBusy ? (
          <ZOVLoader color="$tertiaryFontColor" size="small" style={styles.spinner} />
        ) : (
          <ZOVText v4 bold textKey={buttonTextLabel} style={[styles.activateText, buttonText]} />
        )}
      </ZOVTouchable>
    </View>
  );
}

/**
 * The negative shadow offset casts the shadow upwards, onto the content above the strip;
 * `elevation` is the Android counterpart. The fixed height of `activate` keeps the button's size
 * when the spinner replaces the text.
 */
const styles = createStyles({
  strip: {
    padding: 12,
    paddingHorizontal: 16,
    backgroundColor: '$secondaryBackgroundColor',
    shadowColor: '$shadowColorV2Colors',
    shadowOffset: { width: 0, height: -1 },
    shadowRadius: 5,
    shadowOpacity: 0.1,
    elevation: 8,
  },
  activate: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    backgroundColor: '$secondaryColorV2Colors',
  },
  waiting: { opacity: 0.4 },
  spinner: { height: 24 },
  activateText: { fontSize: 16, color: '$tertiaryFontColor' },
});
