/*
 * Draws the footer button that redeems a prize, or nothing when the prize is out of stock. It
 * takes presses only while there are enough coins and no redeem is running, which prevents a
 * second press from starting another one. A loader replaces the label in the meantime, but the
 * button keeps its spoken label and is announced as busy.
 */
import { ZOVButtonFooter } from '@/components/buttons/ZOVButtonFooter';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { withTheme } from '@/theme/withTheme';

interface Props {
  isOutOfStock?: boolean;
  processingPayment?: boolean;
  onPress?: () => void;
  /**
   * False by default, so a caller that leaves it out gets a disabled button.
   */
  hasEnoughCoinsToActivate?: boolean;
  /**
   * Used both as the visible text and as the spoken label, so the two can't drift apart.
   */
  buttonLabel?: TextKey;
}

/** Redeems the prize. */
export const ActionButton = ({
  isOutOfStock = false,
  processingPayment = false,
  onPress = () => {},
  hasEnoughCoinsToActivate = false,
  buttonLabel = 'prize-detail:prize-redeem:redeem-button',
}: Props) =>
  isOutOfStock ? null : (
    <ZOVButtonFooter
      onPress={onPress}
      disabled={!hasEnoughCoinsToActivate || processingPayment}
      accessibilityLabel={buttonLabel}
      accessibilityState={{ busy: processingPayment }}
      style={[styles.button, processingPayment && styles.busy]}
    >
      {processingPayment ? (
        <ZOVLoader size="small" color="$tertiaryFontColor" style={styles.loader} />
      ) : (
        <ZOVText v4 semiBold accessible={false} textKey={buttonLabel} style={styles.text} />
      )}
    </ZOVButtonFooter>
  );

/**
 * Sizes and text are shared; only the background color depends on the brand.
 */
const styles = withTheme(
  {
    button: { minHeight: 54 },
    busy: {},
    text: { fontSize: 16, lineHeight: 20, textAlign: 'center', color: '$tertiaryFontColor' },
    loader: { height: 24 },
  },
  {
    ru: { button: { backgroundColor: '$secondaryColorV2Colors' } },
    ke: { button: { backgroundColor: '$primaryColorV2Colors' } },
  },
);
