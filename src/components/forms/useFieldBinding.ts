import { type FieldOptions, useField } from '@/core/form/useField';

/** Props that connect a component to its form field. */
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
  /** Converts the stored value to the displayed one. */
  format?: (value: T | undefined) => T;
  /** Called only for changes made by the customer. */
  onChange?: (value: T) => void;
}

/** Connects a component to a field of the surrounding form. */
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
