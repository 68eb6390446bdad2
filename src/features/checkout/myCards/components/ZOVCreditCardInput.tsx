import { type Ref, useEffect, useEffectEvent, useId, useImperativeHandle, useRef } from 'react';
import {
  Platform,
  type StyleProp,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';

import { FieldError } from '@/components/forms/FieldError';
import { type FieldKind, kindOf } from '@/components/forms/fieldKinds';
import { ZOVCreditCardValidationStatusEnum as Status } from '@/core/enums/ZOVCreditCardValidationStatusEnum';
import { getText } from '@/core/getText';
import { enterKeepsFocus } from '@/platform/focus/enterKeepsFocus';
import { createStyles } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

import type { CardField } from './cardFields';
import { expiryError } from './expiryError';

export interface FieldHandle {
  readonly focus: () => void;
}

interface Props {
  readonly ref?: Ref<FieldHandle>;
  readonly field: CardField;
  readonly value: string;
  readonly status: Status;
  /** Another field follows; the kind of card may add it later. */
  readonly hasNext: boolean;
  /** Text or text key. */
  readonly placeholder: string;
  readonly validColor?: StyleVariable | undefined;
  readonly invalidColor: string;
  readonly placeholderColor: string;
  readonly inputStyle?: StyleProp<TextStyle>;
  readonly maxLength?: number | undefined;
  readonly testID?: string | undefined;
  readonly additionalInputProps?: TextInputProps | undefined;
  readonly onFocus: (field: CardField) => void;
  readonly onChange: (field: CardField, text: string) => void;
  readonly onBecomeEmpty: (field: CardField) => void;
  /** Not called for the last field. */
  readonly onBecomeValid: (field: CardField) => void;
}

const kinds: Readonly<Record<CardField, FieldKind>> = {
  number: 'cardNumber',
  expiry: 'cardExpiry',
  cvc: 'cardCode',
  name: 'cardName',
};

/** One field of the card form. */
export function ZOVCreditCardInput({
  ref,
  field,
  value,
  status,
  hasNext,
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
  useImperativeHandle(ref, () => ({ focus: () => native.current?.focus() }), []);

  const canFocusNext = status === Status.VALID && hasNext;
  const before = useRef({ value, leadsOn: canFocusNext });
  const notify = useEffectEvent(() => {
    const last = before.current;
    before.current = { value, leadsOn: canFocusNext };
    // The customer has already left the field: the focus must not move again.
    if (!native.current?.isFocused()) return;
    if (last.value && !value) onBecomeEmpty(field);
    if (canFocusNext && !last.leadsOn) onBecomeValid(field);
  });
  useEffect(() => notify(), [value, canFocusNext]);

  const id = useId();
  const error = field === 'expiry' ? expiryError(value, status) : undefined;
  const isWrong = !!error || status === Status.INVALID;
  const color = isWrong ? invalidColor : status === Status.VALID ? validColor : undefined;
  return (
    <View>
      <TextInput
        {...kindOf(kinds[field])}
        {...enterKeepsFocus}
        {...(Platform.OS === 'web' && { 'aria-invalid': isWrong, 'aria-describedby': error && id })}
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
      {field === 'expiry' && <FieldError v4 id={id} error={error} style={styles.error} />}
    </View>
  );
}

const styles = createStyles({
  input: {
    minHeight: 48,
    padding: 0,
    borderBottomWidth: 1,
    // The line and the caret show the focus; browsers would add an outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: '$primaryFontRegularV2Fonts',
    fontSize: 18,
    textAlign: 'center',
    color: '$graphiteV2Colors',
  },
  error: { marginTop: 8, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
