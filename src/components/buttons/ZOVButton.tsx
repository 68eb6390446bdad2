/*
 * Draws a button with text, optional icons and a spinner, and decides what a press on it does. The
 * look flags go to getButtonStyles, which returns one style for each part, while ZOVTouchable
 * supplies feedback and accessibility. A press runs the caller's handler and then leaves a
 * breadcrumb. While loading, the spinner takes the place of the text and presses go to the loading
 * handler.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { getText, type KeyOrText } from '@/core/getText';
import { SentryService } from '@/core/reporting/SentryService';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import type { IconName } from '@/theme/icons/iconList';
import { useStoreVariable } from '@/theme/storeColors';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';
import { type ButtonLook, getButtonStyles } from './getButtonStyles';
import { useMainButton } from './useFootButton';
import { ZOVTouchable } from './ZOVTouchable';

export interface ZOVButtonProps<K = string> extends ButtonLook {
  /**
   * Not called while `loading` is set.
   */
  onPress: (event: GestureResponderEvent) => void;
  text: KeyOrText<K>;
  containerStyle?: StyleProp<ViewStyle> | undefined;
  /**
   * Spoken and reported in place of `text`; an empty string falls back to `text`.
   */
  accessibilityLabel?: string | undefined;
  /**
   * Doesn't disable the button: it stays pressable and is announced as busy.
   */
  loading?: boolean | undefined;
  /** Replaces `onPress` while loading. */
  onLoadingPress?: ((event: GestureResponderEvent) => void) | undefined;
  leftIcon?: IconName | undefined;
  rightIcon?: IconName | undefined;
  uppercase?: boolean | undefined;
  /** Replaces icons, text and spinner. */
  children?: ReactNode;
  testID?: string | undefined;
}

/**
 * Side padding for large text, in place of the size's own, such as 16 for medium. `containerStyle`
 * comes later and can still change it.
 */
const narrow = { paddingHorizontal: 8 };

/** With large text, the icons give their room to the text. */
export function ZOVButton<const K extends string>({
  onPress,
  text,
  containerStyle,
  accessibilityLabel,
  loading,
  onLoadingPress,
  leftIcon,
  rightIcon,
  uppercase,
  children,
  testID,
  ...look
}: ZOVButtonProps<K>) {
  const disabled = Boolean(look.disabled);
  // The `large` flag registers this button as a main one, which toasts keep clear of. The ref must
  // reach the touchable, since its box is measured through it.
  const button = useMainButton(!!look.large);
  const hasLargeText = useHasLargeText();
  const storeColor = useStoreVariable('$primaryColorV2Colors');
  // A `color` from the caller goes before the store's.
  const styles = getButtonStyles({ ...look, color: look.color ?? storeColor });

  const press = (event: GestureResponderEvent) => {
    if (loading) {
      onLoadingPress?.(event);
      return;
    }
    onPress(event);
    // Comes after the handler, so a handler that throws leaves no breadcrumb.
    SentryService.setUserTouch(accessibilityLabel || text || testID, {
      accessible: true,
      accessibilityLabel: getText(accessibilityLabel || text),
      accessibilityRole: 'button',
      accessibilityState: { disabled },
    });
  };
  // With one icon, both sides reserve its width, so that the text stays centred.
  const side = (icon?: IconName) =>
    (leftIcon || rightIcon) &&
    !hasLargeText && <View style={styles.iconBox}>{icon && <ZOVIcon name={icon} style={styles.icon} />}</View>;

  return (
    <ZOVTouchable
      onPress={press}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel || text}
      accessibilityState={{ disabled, busy: loading }}
      style={[styles.container, hasLargeText && narrow, containerStyle]}
      getRef={button}
      testID={testID}
    >
      {children ?? (
        <>
          {side(leftIcon)}
          {loading ? (
            <ZOVLoader size={styles.loader.fontSize} color={String(styles.loader.color)} style={styles.loader} />
          ) : (
            <ZOVText v4 semiBold uppercase={uppercase} textKey={text} style={styles.text} />
          )}
          {side(rightIcon)}
        </>
      )}
    </ZOVTouchable>
  );
}
