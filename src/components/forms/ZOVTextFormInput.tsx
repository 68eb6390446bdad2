import { useRef, useSyncExternalStore } from 'react';
import type { TextInputInstance } from 'react-native';

import { brandSelect } from '@/core/brand';
import { useForm } from '@/core/form/Form';
import { focusAfter, onFieldsChange, type Validators } from '@/core/form/rules';
import { sheet, styleText } from '@/theme/sheet';

import { type FieldBindingOptions, useFieldBinding } from './useFieldBinding';
import { ZOVTextInput, type ZOVTextInputProps } from './ZOVTextInput';

type Unbound = Omit<ZOVTextInputProps, 'isForm' | 'input' | 'meta' | 'value' | 'onChange' | 'getRef'>;

export interface ZOVTextFormInputProps
  extends Unbound, Pick<FieldBindingOptions<string>, 'normalize' | 'format' | 'onChange'> {
  /** The field of the form around it. */
  name: string;
  validate?: Validators;
  required?: Validators;
  /** More props for the field, over the others. */
  customFieldInputStyles?: Partial<Unbound>;
}

/** The older look's green is too pale to be read as a label on white. */
const focusColor = brandSelect({ ru: '$primaryDarkColorV2Colors', ke: '$primaryColor' } as const);

/** A text field of a form. The keyboard's key leads from one to the next. */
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
      // The keyboard stays while the focus moves on.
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

const styles = sheet({ field: { marginBottom: 20 } });
