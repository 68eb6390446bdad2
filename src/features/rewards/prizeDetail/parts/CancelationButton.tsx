/*
 * Draws an outlined cancel button that leaves the logic to its caller: a press just calls the
 * callback, and during processing a loader takes the place of the text.
 */
import { ZOVButtonFooter } from '@/components/buttons/ZOVButtonFooter';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { withTheme } from '@/theme/withTheme';

interface Props {
  onCancelationPress?: () => void;
  /** Whether it stands below a redeem button. */
  hasRedeemButton?: boolean;
  /**
   * Disables the button, so a second press can't start another cancelation, and marks it as busy
   * for screen readers.
   */
  isProcessing?: boolean;
}

/** Cancels a redeemed prize. */
export const CancelationButton = ({
  onCancelationPress = () => {},
  hasRedeemButton = false,
  isProcessing = false,
}: Props) => (
  <ZOVButtonFooter
    onPress={onCancelationPress}
    disabled={isProcessing}
    accessibilityLabel="common:cancel"
    accessibilityState={{ busy: isProcessing }}
    wrapperStyle={hasRedeemButton && styles.below}
    style={styles.button}
    styleButtonDisabled={styles.button}
  >
    {isProcessing ? (
      <ZOVLoader size="small" color="$supportColorNegativeV2Colors" style={styles.loader} />
    ) : (
      <ZOVText v4 semiBold accessible={false} textKey="common:cancel" style={styles.text} />
    )}
  </ZOVButtonFooter>
);

/**
 * The same button style is passed for the enabled and the disabled state, so the outline stays
 * while processing. The border color is the one value that differs by brand.
 */
const styles = withTheme(
  {
    below: { minHeight: 0, paddingTop: 0 },
    button: { minHeight: 48, borderWidth: 1, borderRadius: 5, backgroundColor: '$secondaryBackgroundColor' },
    text: { fontSize: 16, lineHeight: 20, textAlign: 'center', color: '$supportColorNegativeV2Colors' },
    loader: { height: 24 },
  },
  {
    ru: { button: { borderColor: '$supportColorNegativeV2Colors' } },
    ke: { button: { borderColor: '$lightGrayV2Colors' } },
  },
);
