/*
 * Chooses how a card for a special kind of offer departs from the normal look and passes that down
 * by context. `getCardDressing` computes the value, and the card and its footer read it with
 * `use`. Each field left undefined means the component keeps its own default.
 */
import { createContext } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { Offer } from '@/core/models/Offer';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

/** Differences in the look and texts of special kinds of offers. */
export interface CardDressing {
  readonly card?: StyleProp<ViewStyle>;
  readonly button?: StyleProp<ViewStyle>;
  readonly buttonText?: StyleProp<TextStyle>;
  readonly buttonTextLabel?: string;
  readonly promoValuesColor?: StyleVariable;
  /** Empty hides the label. */
  readonly detailLabel?: string;
}

/**
 * One shared object for the context default and for ordinary offers, so a change from one ordinary
 * offer to another doesn't count as a new context value.
 */
const plain: CardDressing = {};

export const VerticalDiscountCardContext = createContext(plain);

/**
 * The first matching flag wins and dressings aren't combined. An offer with both `isGoldenCard`
 * and `isBlackFriday` gets the golden border and button, and nothing of the black one.
 */
export function getCardDressing({ isWholeSale, isGoldenCard, isBlackFriday }: Offer): CardDressing {
  if (isWholeSale) {
    return {
      card: styles.wholesaleCard,
      button: styles.wholesaleButton,
      buttonText: styles.wholesaleText,
      buttonTextLabel: 'fidelity:guided-purchase:wholesale-activate',
      promoValuesColor: '$primaryColorV2Colors',
      detailLabel: '',
    };
  }
  if (isGoldenCard) {
    return { card: styles.goldenCard, button: styles.goldenButton, promoValuesColor: '$buttercup' };
  }
  if (isBlackFriday) {
    return {
      button: styles.blackButton,
      promoValuesColor: brandSelect({ ru: '$darkGreenPrimary', ke: '$darkRedV2Colors' }),
    };
  }
  return plain;
}

const styles = createStyles({
  wholesaleCard: { borderWidth: 1, borderColor: '$primaryColorV2Colors' },
  wholesaleButton: { backgroundColor: '$primaryColorV2Colors' },
  wholesaleText: { color: '$goldenFizz' },
  goldenCard: { borderWidth: 4, borderColor: '$sunglow' },
  goldenButton: { backgroundColor: '$buttercup' },
  blackButton: { backgroundColor: '$black' },
});
