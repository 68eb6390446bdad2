import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useVoucher } from '../exchange/VoucherProvider';
import { useUser } from '../providers/UserProvider';

/** Formats the phone number of the member's record, without its country code. */
const phoneOfMember = (phone = '') => phone.slice(2).replace(/^(\d{2})(\d{5})(\d{4})$/, '($1) $2-$3');

/**
 * Returns the phone number for the prize: the member's own until another one is entered. On focus it is passed to the
 * exchange, since another prize's page may have set its own.
 */
export function usePrizePhone() {
  const { setCellPhone } = useVoucher();
  const { Phone_c } = useUser().user;
  const [typed, typePhone] = useState<string>();
  const phone = typed ?? phoneOfMember(Phone_c);

  useFocusEffect(useCallback(() => setCellPhone(phone), [setCellPhone, phone]));
  return { phone, typePhone };
}
