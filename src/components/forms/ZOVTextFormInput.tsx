import { useRef, useSyncExternalStore } from 'react';
import type { TextInputInstance } from 'react-native';

import { useForm } from '@/core/form/Form';
import { focusAfter, onFieldsChange, type Validators } from '@/core/form/rules';
import { brandSelect } from '@/environments/brand';
import { createStyles, styleText } from '@/theme/createStyles';

import { type FieldBindingOptions, useFieldBinding } from './useFieldBinding';
import { ZOVTextInput, type ZOVTextInputProps } from './ZOVTextInput';

type Unbound = Omit<ZOVTextInputProps, 'isForm' | 'input' | 'meta' | 'value' | 'onChange' | 'getRef'>;

export interface ZOVTextFormInputProps
  extends Unbound, Pick<FieldBindingOptions<string>, 'normalize' | 'format' | 'onChange'> {
  /** Name of the form field. */
  name: string;
  validate?: Validators;
  required?: Validators;
  /** Overrides the other props. */
  customFieldInputStyles?: Partial<Unbound>;
}

/** The older theme's green has too little contrast for a label on white. */
const focusColor = brandSelect({ ru: '$primaryDarkColorV2Colors', ke: '$primaryColor' } as const);

/** Text field of a form. The keyboard's return key moves to the next field. */
export function ZOVTextFormInput({
  name,
  required,
  validate = required,
  normalize,
  format,
  onChange,
  containerStyle,
  customFieldInputStyles,
  ...others
}: ZOVTextFormInputProps) {
  const { name: form } = useForm();
  const native = useRef<TextInputInstance>(null);
  const canFocus = others.editable !== false && (others.pointerEvents ?? 'auto') === 'auto';
  const binding = useFieldBinding(name, {
    validate,
    normalize,
    format,
    onChange,
    focus: canFocus ? () => native.current?.focus() : undefined,
    element: () => native.current,
  });
  const hasNext = useSyncExternalStore(onFieldsChange, () => !!focusAfter(form, name));

  return (
    <ZOVTextInput
      float
      returnKeyType={hasNext ? 'next' : 'done'}
      // Keeps the keyboard open while the focus moves to the next field.
      submitBehavior={hasNext ? 'submit' : undefined}
      onSubmitEditing={() => focusAfter(form, name)?.()}
      onFocusColor={others.v4 ? styleText(focusColor) : undefined}
      {...others}
      {...customFieldInputStyles}
      {...binding}
      isForm
      getRef={native}
      containerStyle={[styles.field, containerStyle]}
    />
  );
}

const styles = createStyles({ field: { marginBottom: 20 } });
