import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useVoucher } from '../exchange/VoucherProvider';
import { useUser } from '../providers/UserProvider';

/** "(11) 91234-5678" of the member's record, which begins with the country's code. */
const phoneOfMember = (phone = '') => phone.slice(2).replace(/^(\d{2})(\d{5})(\d{4})$/, '($1) $2-$3');

/**
 * The number to which the prize goes: the member's own until another one is typed. The exchange takes that of the prize
 * that was seen last.
 */
export function usePrizePhone() {
  const { setCellPhone } = useVoucher();
  const { Phone_c } = useUser().user;
  const [typed, typePhone] = useState<string>();
  const phone = typed ?? phoneOfMember(Phone_c);

  useFocusEffect(useCallback(() => setCellPhone(phone), [setCellPhone, phone]));
  return { phone, typePhone };
}
