import { Keyboard } from 'react-native';

import { TextField } from '../design-system/TextField';

const COMPLETE = '(11) 91234-5678'.length;
export const isCompletePhone = (phone: string) => phone.length === COMPLETE;

interface PhoneFieldProps {
  readonly phone: string;
  readonly onChange: (phone: string) => void;
  /** Whether the number is incomplete after a blur or a press on the redeem button. */
  readonly isWrong: boolean;
  readonly onFocus: () => void;
  readonly onBlur: () => void;
}

/** Phone number to which the prize is sent. */
export function PhoneField({ phone, onChange, isWrong, onFocus, onBlur }: PhoneFieldProps) {
  return (
    <TextField
      label="Número do celular"
      accessibilityLabel="Número do celular"
      type="cel-phone"
      autoComplete="tel"
      value={phone}
      status={isCompletePhone(phone) ? 'success' : isWrong ? 'error' : 'default'}
      message={isWrong ? 'Digite um número de celular válido' : undefined}
      onFocus={onFocus}
      onBlur={onBlur}
      onChangeText={(text) => {
        onChange(text);
        if (isCompletePhone(text)) Keyboard.dismiss();
      }}
    />
  );
}
