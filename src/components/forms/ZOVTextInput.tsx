/*
 * Draws a text field from one string, which comes from the form binding, the caller's value or the
 * field's own state, depending on who owns the value. Whether that string is empty and whether the
 * field has the focus decide the label's position and the colours. The native props are gathered
 * in one object for the default input or its replacement, while a custom control takes the place
 * of both and gets none of them. Typing and blur go to the own state first, then to the form, then
 * to the caller.
 */
import { type ComponentType, type ReactNode, type Ref, useId, useState } from 'react';
import {
  type ColorValue,
  Platform,
  type StyleProp,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { getText } from '@/core/getText';
import { styleAutofill } from '@/platform/autofill/autofill';
import { createStyles, styleText } from '@/theme/createStyles';

import { FieldError } from './FieldError';
import { type FieldKind, kindOf } from './fieldKinds';
import { FieldLabel } from './FieldLabel';
import { ReadOnlyField } from './ReadOnlyField';
import { spokenField } from './spokenField';
import type { FieldBinding } from './useFieldBinding';

/**
 * The omitted props return in another form: `value` also takes numbers and null, `pointerEvents`
 * makes the field read-only, and the text style comes as `inputStyle`, which is merged among the
 * field's own styles.
 */
type OwnInput = Omit<TextInputProps, 'value' | 'style' | 'pointerEvents'>;

export interface ZOVTextInputProps extends OwnInput, Partial<FieldBinding> {
  /** Controlled if set; otherwise the field holds its own value. */
  value?: string | number | null;
  /** Whether the field belongs to a form, which passes `input` and `meta`. */
  isForm?: boolean;
  /** Kind of content, which determines autofill and keyboard. */
  kind?: FieldKind;
  /** Text keys or texts. `focusedLabel` replaces `label` while the field is focused or filled. */
  label?: string;
  focusedLabel?: string;
  labelStyle?: StyleProp<TextStyle>;
  focusedLabelStyle?: StyleProp<TextStyle>;
  float?: boolean;
  /**
   * Colours the line and the label during focus and, without `v4`, the text too.
   */
  onFocusColor?: ColorValue;
  onBlurColor?: ColorValue;
  onBlurBorderColor?: ColorValue;
  /**
   * Line colour of a filled field outside a form. It wins over the focus colour but yields to the
   * invalid one.
   */
  inputWithValueColor?: ColorValue;
  invalidBorderColor?: ColorValue;
  inputStyle?: StyleProp<TextStyle>;
  invalidInputStyle?: StyleProp<TextStyle>;
  invalidLabelStyle?: StyleProp<TextStyle>;
  errorStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  sectionStyle?: StyleProp<ViewStyle>;
  /** Whether the value is invalid; only for fields outside forms. */
  invalidInput?: boolean;
  /**
   * Appears only while the field is invalid, and a form's own error takes precedence over it.
   */
  errorMessage?: string;
  right?: ReactNode;
  /** Replaces `right` once the customer has entered a valid value. */
  rightIconIfValid?: ReactNode;
  help?: ReactNode;
  /** Any value other than "auto" makes the field read-only, and a press shows `alertMessage`. */
  pointerEvents?: ViewStyle['pointerEvents'];
  alertMessage?: string;
  v4?: boolean;
  getRef?: Ref<TextInputInstance>;
  /** Used in place of the text input. Must pass its native input to `setRef`. */
  InputComponent?: ComponentType<TextInputProps & { setRef?: Ref<TextInputInstance>; v4?: boolean }>;
  /** Replaces the text input with another control, such as a select. */
  control?: ReactNode;
}

/**
 * Read once when the module loads, so changing `Platform.OS` later doesn't switch the
 * accessibility props chosen below.
 */
const IS_WEB = Platform.OS === 'web';
styleAutofill();

/** Text field with its label and error message. */
export function ZOVTextInput({
  value,
  isForm = false,
  input,
  meta,
  kind,
  label,
  focusedLabel,
  labelStyle,
  focusedLabelStyle,
  float = false,
  placeholder,
  placeholderTextColor = styleText('$inativeColor'),
  onFocusColor = styleText('$primaryColor'),
  onBlurColor = styleText('$primaryFontColor'),
  onBlurBorderColor = styleText('$defaultBorderColor'),
  inputWithValueColor,
  invalidBorderColor = styleText('$errorRed'),
  inputStyle,
  invalidInputStyle = styles.wrong,
  invalidLabelStyle,
  errorStyle,
  containerStyle,
  sectionStyle,
  invalidInput = false,
  errorMessage,
  right,
  rightIconIfValid,
  help,
  pointerEvents = 'auto',
  alertMessage,
  v4 = false,
  getRef,
  InputComponent,
  control,
  editable = true,
  secureTextEntry,
  onChangeText,
  onFocus,
  onBlur,
  accessibilityLabel,
  ...others
}: ZOVTextInputProps) {
  // Ties the input to its error text through `aria-describedby`, so it must also be passed to
  // `FieldError`.
  const id = useId();
  const [isFocused, setFocused] = useState(false);
  // Follows the typing even when the value is controlled, but is shown only outside a form and
  // while `value` is undefined.
  const [ownText, setOwnText] = useState('');

  // Only undefined hands control to the field itself: a null value shows as an empty controlled
  // field. The number 0 becomes "0" and therefore counts as filled.
  const shown = String((isForm ? input?.value : value === undefined ? ownText : value) ?? '');
  const isLabelRaised = isFocused || shown !== '';
  // A form's error is held back until the field is touched, so nothing turns red during the first
  // entry.
  const error = isForm && meta?.touched ? meta.error : undefined;
  const isInvalid = !!error || invalidInput;
  const isReadOnly = pointerEvents !== 'auto';
  const canEdit = editable && !isReadOnly;

  const labelText = (isLabelRaised && focusedLabel) || label;
  // Setting `secureTextEntry` even to false marks the content as secret, so a password made
  // visible isn't spoken. The pattern covers fields without that prop: the name "newPassword"
  // without a kind gives "undefined newPassword", which matches.
  const spoken = spokenField({
    names: [accessibilityLabel, labelText, placeholder],
    isDisabled: !editable,
    field: input?.name,
    value: isForm && shown,
    isSecret: secureTextEntry !== undefined || /password|cardCode|cv[cv]/i.test(`${kind} ${input?.name}`),
  });
  // The first match wins: invalid, then filled outside a form, then focused, then the resting
  // colour.
  const borderBottomColor = isInvalid
    ? invalidBorderColor
    : (shown && !isForm && inputWithValueColor) || (isFocused ? onFocusColor : onBlurBorderColor);

  // The order of the spreads matters. The caller's props override those of the kind, and what
  // follows overrides both, so that value, spoken label and error state stay consistent with what
  // is drawn.
  const typed: TextInputProps = {
    ...kindOf(kind, input?.name),
    ...others,
    ...(IS_WEB
      ? { 'aria-invalid': isInvalid || undefined, 'aria-describedby': isInvalid ? id : undefined }
      : { accessibilityHint: isInvalid ? getText(error ?? errorMessage) : undefined }),
    accessibilityLabel: spoken,
    // Text enlarged by the system wouldn't fit into the row.
    allowFontScaling: false,
    underlineColorAndroid: 'transparent',
    value: shown,
    editable: canEdit,
    secureTextEntry,
    placeholder: getText(placeholder),
    placeholderTextColor,
    // The caller comes last, when the form has already received the text. All of them get the raw
    // text as typed.
    onChangeText(text) {
      setOwnText(text);
      input?.onChange(text);
      onChangeText?.(text);
    },
    onFocus: onFocus ?? (() => setFocused(true)),
    onBlur(event) {
      setFocused(false);
      input?.onBlur?.();
      onBlur?.(event);
    },
    style: [
      styles.input,
      !!label && styles.underLabel,
      v4 && styles.v4,
      inputStyle,
      isFocused && !v4 && { color: onFocusColor },
      isInvalid && invalidInputStyle,
      !canEdit && styles.inactive,
      isReadOnly && styles.untouchable,
    ],
  };

  // Kept apart from the return value because a read-only field shows the same row inside a
  // wrapper.
  const section = (
    <View style={[styles.section, { borderBottomColor }, sectionStyle]}>
      <View style={styles.content}>
        {control ??
          (InputComponent ? (
            <InputComponent {...typed} setRef={getRef} v4={v4} />
          ) : (
            <TextInput {...typed} ref={getRef} />
          ))}
        {label && (
          <FieldLabel
            text={labelText}
            float={float}
            isUp={isLabelRaised}
            hasText={shown !== ''}
            colors={[onBlurColor, isFocused ? onFocusColor : onBlurColor]}
            style={[
              v4 && styles.v4,
              isLabelRaised && focusedLabelStyle ? focusedLabelStyle : labelStyle,
              isInvalid && [!v4 && styles.wrong, invalidLabelStyle, v4 && styles.plain],
            ]}
          />
        )}
      </View>
      <View style={!!label && styles.besideText}>
        {rightIconIfValid && meta?.dirty && !meta.error ? rightIconIfValid : right}
      </View>
    </View>
  );

  return (
    <View style={containerStyle}>
      {isReadOnly ? (
        <ReadOnlyField label={spoken} message={alertMessage}>
          {section}
        </ReadOnlyField>
      ) : (
        section
      )}
      {help && <View style={styles.help}>{help}</View>}
      <FieldError id={id} error={isInvalid ? (error ?? errorMessage) : undefined} v4={v4} style={errorStyle} />
    </View>
  );
}

/**
 * With a label the input's top padding grows from 6 to 22, which moves the centre of its text down
 * by half of the difference, 8. `besideText` shifts the icon by the same 8, so change both
 * together.
 */
const styles = createStyles({
  section: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 2 },
  // Ends the label where the icon begins.
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', minWidth: 0 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 0,
    fontSize: 18,
    fontFamily: '$primaryFont',
    color: '$primaryFontColor',
    // The line below the field shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // Includes the label's space in the touch target.
  underLabel: { paddingTop: 22 },
  besideText: { top: 8 },
  v4: { fontFamily: '$primaryFontRegularV2Fonts' },
  wrong: { color: '$errorRed' },
  plain: { color: '$primaryFontColor' },
  inactive: { color: '$inactiveFieldColor' },
  untouchable: { pointerEvents: 'none' },
  help: { flexDirection: 'row-reverse', flexWrap: 'wrap', marginTop: 12 },
});
