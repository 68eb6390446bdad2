import { type ComponentType, createElement } from 'react';

import type { Validators } from '@/core/form/rules';

import { type FieldBinding, type FieldBindingOptions, useFieldBinding } from './useFieldBinding';

export type ZOVFormInputProps<T, P extends FieldBinding<T>> = Omit<P, 'input' | 'meta'> &
  FieldBindingOptions<T> & {
    name: string;
    required?: Validators;
    /** What draws the field; it gets the other props as well. */
    component: ComponentType<P>;
  };

/** Any component as a field of a form. */
export function ZOVFormInput<T, P extends FieldBinding<T>>({
  name,
  component,
  required,
  validate = required,
  normalize,
  format,
  onChange,
  ...others
}: ZOVFormInputProps<T, P>) {
  const binding = useFieldBinding<T>(name, { validate, normalize, format, onChange });
  return createElement(component, { ...others, ...binding } as unknown as P);
}
