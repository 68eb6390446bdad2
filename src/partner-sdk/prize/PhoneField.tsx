import { Keyboard } from 'react-native';

import { TextField } from '../design-system/TextField';
import { useVoucher } from '../exchange/VoucherProvider';

const COMPLETE = '(11) 91234-5678'.length;
export const isCompletePhone = (phone: string) => phone.length === COMPLETE;

interface PhoneFieldProps {
  /** It was left, or is needed now, without a whole number. */
  readonly isWrong: boolean;
  readonly onFocus: () => void;
  readonly onBlur: () => void;
}

/** The number to which a prize goes. */
export function PhoneField({ isWrong, onFocus, onBlur }: PhoneFieldProps) {
  const { cellPhone, setCellPhone } = useVoucher();
  return (
    <TextField
      label="Número do celular"
      accessibilityLabel="Número do celular"
      type="cel-phone"
      autoComplete="tel"
      value={cellPhone}
      status={isCompletePhone(cellPhone) ? 'success' : isWrong ? 'error' : 'default'}
      message={isWrong ? 'Digite um número de celular válido' : undefined}
      onFocus={onFocus}
      onBlur={onBlur}
      onChangeText={(text) => {
        setCellPhone(text);
        if (isCompletePhone(text)) Keyboard.dismiss();
      }}
    />
  );
}
