/*
 * Shows a bar with one button that dispatches the activation for a store. The component keeps no
 * state of its own: discountActivating from the guided purchase state decides whether the button
 * can be pressed and whether it shows its text or a spinner.
 */
import { ActivityIndicator, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';

import { activateAllOffers, ACTIVATING_ALL_OFFERS } from '../actions';
import type { StoreId } from '../GuidedPurchaseService';
import { selectGuidedPurchase } from '../selectors';

interface ActivateAllOffersButtonProps {
  storeId: StoreId;
  /** Reloads the offers after the activation. */
  fetchInitialDataAction: Parameters<typeof activateAllOffers>[1];
}

/** Button that activates all personal offers. */
export function ActivateAllOffersButton({ storeId, fetchInitialDataAction }: ActivateAllOffersButtonProps) {
  // Null means that no activation is running. ACTIVATING_ALL_OFFERS disables the button and shows
  // the spinner, while any other value only disables it, so two activations can't be started from
  // here at once.
  const { discountActivating } = useAppSelector(selectGuidedPurchase);
  const dispatch = useAppDispatch();
  const isBusy = discountActivating === ACTIVATING_ALL_OFFERS;
  // The label sits on the touchable and not just in the text, so the button keeps its name for
  // screen readers while the spinner replaces the text.
  return (
    <View style={styles.bar}>
      <ZOVTouchable
        disabled={discountActivating !== null}
        onPress={() => dispatch(activateAllOffers(storeId, fetchInitialDataAction))}
        accessibilityLabel="fidelity:guided-purchase:activate-all-offers"
        accessibilityState={{ busy: isBusy, disabled: discountActivating !== null }}
        style={styles.button}
      >
        {isBusy ? (
          <ActivityIndicator size="small" color={styleText('$tertiaryFontColor')} />
        ) : (
          <ZOVText
            v4
            bold
            center
            uppercase
            textKey="fidelity:guided-purchase:activate-all-offers"
            style={styles.text}
          />
        )}
      </ZOVTouchable>
    </View>
  );
}

/**
 * The minimum height keeps the bar from shrinking when the small spinner replaces the text, and
 * still lets the button grow with large text.
 */
const styles = createStyles({
  bar: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: '$secondaryBackgroundColor' },
  button: {
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    backgroundColor: '$primaryColorV2Colors',
  },
  text: { fontSize: 16, color: '$tertiaryFontColor' },
});
