/*
 * Draws one text field of the card form and tells the form what happens in it. The form owns the
 * value and the status; typing goes out through onChange and comes back as new props. After each
 * such change an effect compares them with the previous pair and reports when the field has become
 * empty or valid. Through its ref the form can move the focus here.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { type StyleProp, TextInput, type TextInputInstance, type TextInputProps, type TextStyle } from 'react-native';

import { type FieldKind, kindOf } from '@/components/forms/fieldKinds';
import { ZOVCreditCardValidationStatusEnum as Status } from '@/core/enums/ZOVCreditCardValidationStatusEnum';
import { getText } from '@/core/getText';
import { sheet } from '@/theme/sheet';

import type { CardField } from './cardFields';

export interface FieldHandle {
  readonly focus: () => void;
}

interface Props {
  readonly ref?: Ref<FieldHandle>;
  readonly field: CardField;
  readonly value: string;
  readonly status: Status;
  /** A text key. */
  readonly placeholder: string;
  readonly validColor?: string | undefined;
  readonly invalidColor: string;
  readonly placeholderColor: string;
  readonly inputStyle?: StyleProp<TextStyle>;
  readonly maxLength?: number | undefined;
  readonly testID?: string | undefined;
  readonly additionalInputProps?: TextInputProps | undefined;
  readonly onFocus: (field: CardField) => void;
  readonly onChange: (field: CardField, text: string) => void;
  /**
   * Called when a filled field is emptied while it has the focus.
   */
  readonly onBecomeEmpty: (field: CardField) => void;
  /**
   * Called on the step to VALID, not on each later change that stays valid.
   */
  readonly onBecomeValid: (field: CardField) => void;
}

const kinds: Readonly<Record<CardField, FieldKind>> = {
  number: 'cardNumber',
  expiry: 'cardExpiry',
  cvc: 'cardCode',
  name: 'cardName',
};

/** One field of the form in which a card is typed. */
export function ZOVCreditCardInput({
  ref,
  field,
  value,
  status,
  placeholder,
  validColor,
  invalidColor,
  placeholderColor,
  inputStyle,
  additionalInputProps,
  onFocus,
  onChange,
  onBecomeEmpty,
  onBecomeValid,
  ...others
}: Props) {
  const native = useRef<TextInputInstance>(null);
  // The form gets only focus, not the native input. The handle can stay the same for good because
  // it reads native.current at the time of the call.
  useImperativeHandle(ref, () => ({ focus: () => native.current?.focus() }), []);

  // Starts with the current props, so a field that mounts filled or valid reports nothing.
  const before = useRef({ value, status });
  const tell = useEffectEvent(() => {
    const { value: lastValue, status: lastStatus } = before.current;
    // Stored before the focus check, so that a change made without focus is not reported late, at
    // the next one. Typing "4" and deleting it makes lastValue "4" and value "", which calls
    // onBecomeEmpty.
    before.current = { value, status };
    // A field that the customer has left already must not call them back.
    if (!native.current?.isFocused()) return;
    if (lastValue && !value) onBecomeEmpty(field);
    if (status === Status.VALID && lastStatus !== Status.VALID) onBecomeValid(field);
  });
  useEffect(() => tell(), [value, status]);

  // A valid field without a validColor gets no status colour and keeps that of the styles.
  const color = status === Status.INVALID ? invalidColor : status === Status.VALID ? validColor : undefined;
  // Later props win: additionalInputProps can replace the handlers and values set before it,
  // except for the style, which is merged, with its own part last.
  return (
    <TextInput
      {...kindOf(kinds[field])}
      {...others}
      ref={native}
      value={value}
      placeholder={getText(placeholder)}
      accessibilityLabel={getText(placeholder)}
      placeholderTextColor={placeholderColor}
      underlineColorAndroid="transparent"
      allowFontScaling={false}
      onFocus={() => onFocus(field)}
      onChangeText={(text) => onChange(field, text)}
      {...additionalInputProps}
      style={[styles.input, inputStyle, !!color && { color }, additionalInputProps?.style]}
    />
  );
}

const styles = sheet({
  input: {
    minHeight: 48,
    padding: 0,
    borderBottomWidth: 1,
    // The line and the caret show the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: '$primaryFontRegularV2Fonts',
    fontSize: 18,
    textAlign: 'center',
    color: '$graphiteV2Colors',
  },
});
