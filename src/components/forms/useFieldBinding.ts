import { type FieldOptions, useField } from '@/core/form/useField';

/** The props that bind a component to its form field. */
export interface FieldBinding<T = string> {
  input: {
    name: string;
    value: T;
    onChange: (value: T) => void;
    onBlur?: () => void;
  };
  meta?: { error?: string; touched: boolean; dirty: boolean };
}

export interface FieldBindingOptions<T> extends FieldOptions {
  /** Maps the stored value to what the field shows. */
  format?: (value: T | undefined) => T;
  /** Called for the customer's changes, not for those of the app. */
  onChange?: (value: T) => void;
}

/** Binds a component to a field of the form around it. */
export function useFieldBinding<T = string>(
  name: string,
  { format, onChange, ...options }: FieldBindingOptions<T> = {},
): Required<FieldBinding<T>> {
  const field = useField<T>(name, options);
  return {
    input: {
      name,
      value: format ? format(field.value) : (field.value ?? ('' as T)),
      onChange(value) {
        field.onChange(value);
        onChange?.(value);
      },
      onBlur: field.onBlur,
    },
    meta: { error: field.error, touched: field.isTouched, dirty: field.isDirty },
  };
}
