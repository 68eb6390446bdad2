import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import type { AlertStyles } from './alertStyles';
import { type AlertButtonProps, Button } from './Button';

export interface DefaultButtonProps extends Omit<AlertButtonProps, 'text' | 'onPress' | 'disabled'> {
  isConfirmDisabled?: boolean | undefined;
  onConfirm: () => void;
  onCancel?: (() => void) | undefined;
  onConfirmText?: string | undefined;
  onCancelText?: string | undefined;
  actionsTextStyle?: StyleProp<TextStyle> | undefined;
  onCancelTextStyle?: StyleProp<TextStyle> | undefined;
  onConfirmStyle?: StyleProp<ViewStyle> | undefined;
  styles: AlertStyles;
}

/** Buttons of an alert: first cancel, if `onCancel` is set, then confirm. */
export const DefaultButton = ({
  onConfirm,
  onCancel,
  onConfirmText = 'common:yes',
  onCancelText = 'common:no',
  actionsTextStyle,
  onCancelTextStyle,
  onConfirmStyle,
  isConfirmDisabled,
  styles,
  v4,
  ...others
}: DefaultButtonProps) => (
  <View style={styles.actions}>
    {onCancel && (
      <>
        <Button
          {...others}
          v4={v4}
          secondary
          onPress={() => onCancel()}
          text={onCancelText}
          containerStyle={styles.action}
          wrapperStyle={styles.action}
          textStyles={[styles.actionText, actionsTextStyle, onCancelTextStyle]}
          testID="alert:button:no"
        />
        <View style={styles.divider} />
      </>
    )}
    <Button
      {...others}
      v4={v4}
      primary={!!onCancel}
      secondary={!onCancel}
      disabled={isConfirmDisabled}
      onPress={() => onConfirm()}
      text={onConfirmText}
      containerStyle={styles.action}
      wrapperStyle={[styles.action, onConfirmStyle]}
      textStyles={[styles.actionText, actionsTextStyle]}
      testID="buttonConfirm"
    />
  </View>
);
