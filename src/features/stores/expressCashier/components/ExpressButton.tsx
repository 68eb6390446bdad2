/*
 * Draws the express cashier's button in one of three looks, with a caption or, during a request, a
 * spinner. `look` picks the entry of the same name from two sheets, one for the box and one for
 * the caption.
 */
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';

import { expressSheet } from './expressSheet';

interface Props {
  /**
   * Also serves as the accessibility label, so the button still has a name while the spinner hides
   * its caption.
   */
  readonly text: TextKey;
  /**
   * A new look needs an entry in both `styles` and `captions`.
   */
  readonly look: 'light' | 'plain' | 'dark';
  readonly onPress: () => void;
  /**
   * Turns the button grey. A busy button can't be pressed either, but keeps the colours of its
   * look.
   */
  readonly disabled?: boolean;
  /** Replaces the text by a spinner, and disables the button. */
  readonly isBusy?: boolean;
}

/** Higher than other buttons, since customers press it with one hand while pushing a trolley. */
export const ExpressButton = ({ text, look, onPress, disabled = false, isBusy = false }: Props) => (
  <ZOVTouchable
    onPress={onPress}
    disabled={disabled || isBusy}
    activeOpacity={0.6}
    accessibilityLabel={text}
    accessibilityState={{ disabled: disabled || isBusy, busy: isBusy }}
    style={[styles.button, styles[look], disabled && styles.disabled]}
  >
    {isBusy ? (
      <ZOVLoader color="$tertiaryFontColor" size="small" style={styles.spinner} />
    ) : (
      <ZOVText v4 semiBold center textKey={text} style={[styles.text, captions[look]]} />
    )}
  </ZOVTouchable>
);

/**
 * The second set lists only what differs: a minimum height of 45 instead of 55, and a font size of
 * 14.
 */
const styles = expressSheet(
  {
    button: {
      minHeight: 55,
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: 4,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: '$defaultBorderRadiusMediumV2Borders',
    },
    light: { backgroundColor: '$secondaryBackgroundColor', borderColor: '$primaryColor' },
    plain: { backgroundColor: '$secondaryBackgroundColor', borderColor: '$aluminumV2Colors' },
    dark: { backgroundColor: '$primaryColor', borderColor: '$primaryColor' },
    disabled: { backgroundColor: '$inativeColor', borderColor: '$inativeColor' },
    text: { fontSize: '$defaultFontSize' },
    spinner: { height: 20 },
  },
  { button: { minHeight: 45 }, text: { fontSize: 14 } },
);

/**
 * Kept apart from `styles`, where the same names stand for the box.
 */
const captions = expressSheet(
  {
    light: { color: '$primaryColor' },
    plain: { color: '$primaryFontColor' },
    dark: { color: '$tertiaryFontColor' },
  },
  {},
);
