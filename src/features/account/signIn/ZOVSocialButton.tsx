/*
 * Builds one button component for each social provider from a single factory, so that they differ
 * only in icons, background and label colour. Those choices are fixed when the module loads, while
 * the props choose shape and state at render time. The style list layers size, background,
 * disabled and loading in that order, and a later entry overrides an earlier one.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

export interface SocialButtonProps {
  /**
   * A missing handler becomes a no-op, so the button still renders and can be pressed.
   */
  readonly onPress?: () => void;
  /** Lower, and as wide as the row allows. */
  readonly wide?: boolean;
  /** Lower, as wide as the screen, and with a label. */
  readonly ultraWide?: boolean;
  /**
   * Blocks presses, greys the background and switches to the disabled icon.
   */
  readonly disabled?: boolean;
  /**
   * Text key, shown only with `ultraWide`.
   */
  readonly label?: string;
  /**
   * Blocks presses too, but keeps the provider's background and shows a spinner in place of the
   * content.
   */
  readonly loading?: boolean;
  readonly accessibilityLabel?: string;
}

const nothing = () => {};

/**
 * Call it at module level only: each call makes a new component type, which React would remount on
 * every render. `disabledIcon` falls back to `icon`; Google passes its own.
 */
const variant = (name: 'facebook' | 'google' | 'apple', icon: IconName, disabledIcon = icon) =>
  function SocialButton({
    onPress = nothing,
    wide = false,
    ultraWide = false,
    disabled = false,
    label = '',
    loading = false,
    accessibilityLabel = '',
  }: SocialButtonProps) {
    // A loading button is reported as busy and not as disabled, although presses are blocked in
    // both cases.
    return (
      <ZOVTouchable
        onPress={onPress}
        disabled={disabled || loading}
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ disabled, busy: loading }}
        style={[
          styles.button,
          wide && styles.wide,
          ultraWide && styles.ultraWide,
          grounds[name],
          disabled && styles.disabled,
          loading && styles.busy,
        ]}
      >
        {loading ? (
          <ZOVLoader size="small" color="$spunPearl" />
        ) : (
          <>
            <View style={ultraWide && styles.icon}>
              <ZOVIcon name={disabled ? disabledIcon : icon} style={disabled ? styles.off : styles.on} />
            </View>
            {ultraWide && (
              <ZOVText v4 semiBold textKey={label} style={[styles.label, disabled ? styles.off : labels[name]]} />
            )}
          </>
        )}
      </ZOVTouchable>
    );
  };

/** Buttons of the social providers. */
export const ZOVSocialButton = {
  Facebook: variant('facebook', 'facebook-logo'),
  Google: variant('google', 'google-colorful-logo', 'google-logo'),
  Apple: variant('apple', 'apple-logo'),
};

/**
 * `busy` matters for `ultraWide`, whose content starts at the left: it centres the spinner again.
 */
const styles = createStyles({
  button: {
    width: 64,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  wide: { flex: 1, minHeight: 48 },
  ultraWide: {
    width: '100%',
    minHeight: 48,
    flexDirection: 'row',
    justifyContent: 'flex-start',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  label: { flexShrink: 1 },
  icon: { marginRight: 16 },
  disabled: { backgroundColor: '$solitude' },
  busy: { justifyContent: 'center' },
  on: { color: '$white' },
  off: { color: '$spunPearl' },
});

const grounds = createStyles({
  facebook: { backgroundColor: '$facebookBlue' },
  google: { backgroundColor: 'white' },
  apple: { backgroundColor: 'black' },
});

/**
 * Applies to enabled buttons; a disabled label takes `off` instead.
 */
const labels = createStyles({
  facebook: { color: '$tertiaryFontColor' },
  google: { color: '$googleBlue' },
  apple: { color: '$tertiaryFontColor' },
});
