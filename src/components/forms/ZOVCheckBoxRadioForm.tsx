import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import type { Validators } from '@/core/form/rules';
import { useField } from '@/core/form/useField';
import { createStyles } from '@/theme/createStyles';

interface CheckBoxFieldProps {
  checked: boolean;
  onPress: () => void;
  /** Marks an invalid field; must follow the caller's own style. */
  checkboxStyle: ViewStyle | undefined;
}

export interface ZOVCheckBoxRadioFormProps {
  name: string;
  required?: Validators;
  validate?: Validators;
  /** Renders a checkbox or a radio mark with these props. */
  InputComponent: (props: CheckBoxFieldProps) => ReactNode;
}

/** Form field with a boolean value. */
export function ZOVCheckBoxRadioForm({
  name,
  required,
  validate = required,
  InputComponent,
}: ZOVCheckBoxRadioFormProps) {
  const { value, shownError, onChange } = useField<boolean>(name, { validate });
  // Called instead of mounted: an inline function used as a component would remount with each render.
  return InputComponent({
    checked: !!value,
    onPress: () => onChange(!value),
    checkboxStyle: shownError ? styles.wrong : undefined,
  });
}

const styles = createStyles({ wrong: { borderColor: '$errorRed' } });
