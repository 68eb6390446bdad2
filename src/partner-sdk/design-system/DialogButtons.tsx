/*
 * Draws up to two full-width buttons, one above the other, as a fragment: the parent supplies the
 * container and the side padding.
 */
import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from './Button';

export interface DialogButtonsProps {
  /**
   * The flag alone decides whether the button appears; a text or handler without it has no effect.
   */
  hasPrimaryButton?: boolean | undefined;
  textPrimaryButton?: string | undefined;
  onPressPrimaryButton?: ButtonProps['onPress'];
  testIdPrimaryButton?: string | undefined;
  /**
   * Only the primary button can show loading; the secondary one stays pressable meanwhile.
   */
  loadingPrimaryButton?: boolean | undefined;
  hasSecondaryButton?: boolean | undefined;
  textSecondaryButton?: string | undefined;
  onPressSecondaryButton?: ButtonProps['onPress'];
}

/** Primary and secondary button of a dialog or sheet. */
export const DialogButtons = ({
  hasPrimaryButton = false,
  textPrimaryButton,
  onPressPrimaryButton,
  testIdPrimaryButton,
  loadingPrimaryButton,
  hasSecondaryButton = false,
  textSecondaryButton,
  onPressSecondaryButton,
}: DialogButtonsProps) => (
  <>
    {hasPrimaryButton && (
      <Button
        text={textPrimaryButton}
        onPress={onPressPrimaryButton}
        testID={testIdPrimaryButton}
        loading={loadingPrimaryButton}
        style={hasSecondaryButton ? styles.upper : styles.last}
      />
    )}
    {hasSecondaryButton && (
      <Button
        text={textSecondaryButton}
        onPress={onPressSecondaryButton}
        buttonBackgroundColor="primaryLight"
        style={styles.last}
      />
    )}
  </>
);

/**
 * With both buttons there is 16 between them and 24 below; a single button, whichever it is, gets
 * the 24.
 */
const styles = StyleSheet.create({ upper: { marginBottom: 16 }, last: { marginBottom: 24 } });
