/*
 * Renders a text input in one of two layouts: a framed field with label and optional icon button,
 * or, with `noField`, large text above a line. Typed text runs through `change`, which applies the
 * mask and reports to the parent; the parent's `value` then comes back and is shown. Focus is the
 * one thing kept here, and it overrides the status colour of frame or line. Both layouts share the
 * same `input` element and the `glyph` function, so behaviour added there reaches both.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type FocusEvent,
  type BlurEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { styleAutofill } from '@/platform/autofill/autofill';
import { enterKeepsFocus } from '@/platform/focus/enterKeepsFocus';

import { ValuePx } from '../utils/ValuePx';
import { FieldMessage, type Status } from './fields/FieldMessage';
import { FloatingLabel } from './fields/FloatingLabel';
import { type MaskOptions, maskText, type MaskType, rawValue } from './fields/mask';
import { Icon, type IconSource } from './icons/Icon';
import { letters } from './letters';
import { Separator } from './Separator';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

// Runs once when the module is loaded, not for each field.
styleAutofill();

const { backgrounds, brands, dividersBorders, greys, status: colors } = OrbyThemeDefault.colorsOrby;

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'onChangeText'> {
  ref?: Ref<TextInputInstance> | undefined;
  label?: string | undefined;
  message?: string | undefined;
  /** Set by the parent, which validates the text. */
  status?: Status | undefined;
  /** Formats the typed text with a mask. */
  type?: MaskType | undefined;
  /**
   * Passed to the mask functions along with `type`; without a `type` it has no effect.
   */
  options?: MaskOptions | undefined;
  /** Also passes the unmasked value to `onChangeText`. */
  includeRawValueInChangeText?: boolean | undefined;
  /**
   * `raw` is passed when both `type` and `includeRawValueInChangeText` are set; otherwise the
   * callback gets a single argument.
   */
  onChangeText?: ((text: string, raw?: string | number) => void) | undefined;
  icon?: IconSource | undefined;
  iconProps?: { size?: number; color?: string; style?: StyleProp<ViewStyle> } | undefined;
  iconPress?: (() => void) | undefined;
  noIconBorder?: boolean | undefined;
  iconAccessibilityLabel?: string | undefined;
  /** Large text above a line, for codes and amounts. */
  noField?: boolean | undefined;
  /** Unused. */
  style?: unknown;
}

/**
 * Colours of the framed layout. `fill` is used in three places that must match: the frame's
 * background, the ground of the floating label and the hidden Android placeholder. `ink` colours
 * the text while the field isn't focused.
 */
interface Look {
  readonly border: string;
  readonly fill: string;
  readonly ink: string;
}
const looks: Record<Status, Look> = {
  default: { border: dividersBorders.inputBorder, fill: backgrounds.lightDefault, ink: greys.grey5 },
  success: { border: colors.success, fill: colors.successLight, ink: greys.grey8 },
  error: { border: colors.error, fill: colors.errorLight, ink: greys.grey8 },
};
/**
 * Used instead of the status colours when the field isn't editable, so an error then shows in the
 * message but not in the frame.
 */
const still: Look = { border: greys.grey2, fill: greys.grey2, ink: greys.grey5 };

/**
 * Text colours without a frame. Unlike `ink`, they also apply during focus, because the bare style
 * comes last in the input's style list.
 */
const bareInk: Record<Status, string> = {
  default: greys.grey8,
  success: colors.success,
  error: colors.errorDark,
};
const bareLine: Record<Status, string> = {
  default: greys.grey3,
  success: colors.success,
  error: colors.error,
};

/** Single-line text field. Controlled: the parent holds the value and validates it. */
export function TextField({
  label,
  message,
  status = 'default',
  editable = true,
  autoFocus = false,
  value,
  type,
  options,
  includeRawValueInChangeText = false,
  onChangeText,
  onFocus,
  onBlur,
  icon,
  iconProps,
  iconPress,
  noIconBorder = false,
  iconAccessibilityLabel = 'icone',
  noField = false,
  accessibilityLabel = `${label ?? ''}, ${message ?? ''}`,
  placeholder,
  style: _style,
  ...others
}: TextFieldProps) {
  // Starts from `autoFocus` so that the first render already has the focus colours, before the
  // focus event arrives.
  const [isFocused, setFocused] = useState(autoFocus);
  const { border, fill, ink } = editable ? looks[status] : still;

  // The parent receives masked text and can store it as it is. Without a `type`, the text passes
  // through unchanged.
  const change = (text: string) => {
    if (!type) onChangeText?.(text);
    else if (!includeRawValueInChangeText) onChangeText?.(maskText(type, text, options));
    else onChangeText?.(maskText(type, text, options), rawValue(type, text, options));
  };

  // Props before `others`, such as the keyboard type, are defaults the caller may replace. Those
  // after it belong to this component: a caller can't bypass the mask or the focus tracking.
  // `value` is masked here as well, so that a value the parent sets itself, say from stored data,
  // appears formatted too.
  const input = (
    <TextInput
      keyboardType={type ? 'number-pad' : 'default'}
      // TalkBack reads the placeholder instead of the label. Drawn in the field's colour, it stays invisible.
      placeholder={placeholder ?? (Platform.OS === 'android' ? accessibilityLabel : '')}
      placeholderTextColor={placeholder ? greys.grey5 : fill}
      {...enterKeepsFocus}
      {...others}
      value={type && value ? maskText(type, value, options) : value}
      onChangeText={change}
      editable={editable}
      autoFocus={autoFocus}
      accessibilityLabel={accessibilityLabel}
      aria-invalid={status === 'error'}
      onFocus={(event: FocusEvent) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event: BlurEvent) => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={[
        styles.input,
        { color: isFocused ? greys.grey8 : ink },
        noField && [styles.bareInput, { color: editable ? bareInk[status] : greys.grey8 }],
      ]}
    />
  );
  // A colour in `iconProps` wins over the one passed in, and its `size` replaces 18. For card
  // numbers, the `credit-card` icon is swapped for its outlined variant.
  const glyph = (color: string): ReactNode =>
    icon && (
      <Icon
        source={type === 'credit-card' && icon === 'credit-card' ? 'credit-card-outline' : icon}
        size={18}
        {...iconProps}
        color={iconProps?.color ?? color}
      />
    );

  // This layout draws no label, though the default accessibility label still contains it. The
  // message appears for errors only, and the icon for success only, as a plain sign that can't be
  // pressed.
  if (noField) {
    // Focus comes first, then the status. A field that isn't editable has no visible line, but the
    // separator keeps its height, so the layout doesn't shift.
    const line = isFocused ? brands.primary : editable ? bareLine[status] : 'transparent';
    return (
      <View style={styles.field}>
        <View style={[styles.row, !editable && styles.still]}>
          {input}
          {icon && status === 'success' ? <View style={styles.bareIcon}>{glyph(colors.success)}</View> : null}
        </View>
        <Separator style={[styles.line, { backgroundColor: line }]} />
        <FieldMessage status="error">{status === 'error' ? message : undefined}</FieldMessage>
      </View>
    );
  }
  // The floating label is placed outside the frame, whose hidden overflow would clip it. That
  // overflow setting in turn keeps the icon's white background inside the rounded corners.
  return (
    <View style={styles.field}>
      {label ? <FloatingLabel ground={fill}>{label}</FloatingLabel> : null}
      <View
        style={[styles.row, styles.frame, { backgroundColor: fill, borderColor: isFocused ? brands.primary : border }]}
      >
        {input}
        {icon && (
          <Touchable
            onPress={iconPress}
            accessibilityLabel={iconAccessibilityLabel}
            style={[styles.icon, !noIconBorder && styles.iconBorder, !editable && styles.still]}
          >
            {glyph(greys.grey5)}
          </Touchable>
        )}
      </View>
      <FieldMessage status={status}>{message}</FieldMessage>
    </View>
  );
}

/**
 * `minWidth: 0` and `flexShrink` let the input give way to the icon in a narrow row. `bareInput`
 * replaces the `body1` letters with larger ones and relies on following `input` in the style list.
 */
const styles = StyleSheet.create({
  field: { width: '100%' },
  row: { width: '100%', minHeight: ValuePx(48), flexDirection: 'row', alignItems: 'center' },
  frame: { overflow: 'hidden', borderWidth: 2, borderRadius: 4 },
  input: {
    ...letters('body1'),
    minWidth: 0,
    minHeight: ValuePx(44),
    flexGrow: 1,
    flexShrink: 1,
    paddingTop: 0,
    paddingRight: 0,
    paddingBottom: 2,
    paddingLeft: 8,
    fontFamily: OrbyThemeDefault.fontsOrby.regular,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  bareInput: letters('h3'),
  icon: {
    width: ValuePx(44),
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: greys.white,
  },
  iconBorder: { borderLeftWidth: 2, borderColor: dividersBorders.inputBorder },
  still: { backgroundColor: greys.grey2 },
  bareIcon: { width: ValuePx(44), alignItems: 'center' },
  line: { height: 2, marginHorizontal: 8 },
});
