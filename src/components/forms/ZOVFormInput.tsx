/*
 * Binds a form field by name and renders the given component with the field's binding and the
 * remaining props.
 */
import { type ComponentType, createElement } from 'react';

import type { Validators } from '@/core/form/rules';

import { type FieldBinding, type FieldBindingOptions, useFieldBinding } from './useFieldBinding';

export type ZOVFormInputProps<T, P extends FieldBinding<T>> = Omit<P, 'input' | 'meta'> &
  FieldBindingOptions<T> & {
    name: string;
    /**
     * Used as `validate` when that is undefined. A given `validate` replaces it; the two are not
     * combined.
     */
    required?: Validators;
    /** Renders the field; also receives the other props. */
    component: ComponentType<P>;
  };

/** Connects any component to a form field. */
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
  // The binding is spread last, so its keys win over other props of the same name.
  return createElement(component, { ...others, ...binding } as unknown as P);
}
