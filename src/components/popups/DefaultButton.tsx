/*
 * Lays out an alert's one or two buttons and maps the confirm and cancel props onto `Button`. The
 * presence of `onCancel` decides the number of buttons, whether confirm looks primary or
 * secondary, and whether stacking is possible. Each button gets its style as `containerStyle` and
 * as `wrapperStyle`, because `Button` uses one or the other depending on `v4`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import type { AlertStyles } from './alertStyles';
import { type AlertButtonProps, Button } from './Button';

export interface DefaultButtonProps extends Omit<AlertButtonProps, 'text' | 'onPress' | 'disabled'> {
  isConfirmDisabled?: boolean | undefined;
  /**
   * Called without arguments; the press event isn't passed on.
   */
  onConfirm: () => void;
  onCancel?: (() => void) | undefined;
  onConfirmText?: string | undefined;
  onCancelText?: string | undefined;
  actionsTextStyle?: StyleProp<TextStyle> | undefined;
  onCancelTextStyle?: StyleProp<TextStyle> | undefined;
  onConfirmStyle?: StyleProp<ViewStyle> | undefined;
  styles: AlertStyles;
}

/** Buttons of an alert: first cancel, if `onCancel` is set, then confirm. Large text stacks them. */
export function DefaultButton({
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
}: DefaultButtonProps) {
  // The hook comes first in the condition, so that it runs on every render. Behind `!!onCancel &&`
  // it would be skipped for alerts without cancel, which breaks React's order of hooks.
  const isStacked = useHasLargeText() && !!onCancel;
  // `flex: 1` shares the width equally in a row. In a column it would act on the height, so
  // stacked buttons go without it.
  const action = [styles.action, !isStacked && layout.beside];
  return (
    <View style={[styles.actions, isStacked && layout.stack]}>
      {onCancel && (
        <>
          <Button
            {...others}
            v4={v4}
            secondary
            onPress={() => onCancel()}
            text={onCancelText}
            containerStyle={action}
            wrapperStyle={action}
            textStyles={[styles.actionText, actionsTextStyle, onCancelTextStyle]}
            testID="alert:button:no"
          />
          {!isStacked && <View style={styles.divider} />}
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
        containerStyle={action}
        wrapperStyle={[action, onConfirmStyle]}
        textStyles={[styles.actionText, actionsTextStyle]}
        testID="buttonConfirm"
      />
    </View>
  );
}

const layout = StyleSheet.create({
  stack: { flexDirection: 'column' },
  beside: { flex: 1 },
});
