import { ZOVPhoneTypeEnum } from '@/core/enums/ZOVPhoneTypeEnum';
import { digitsOf } from '@/utils/digitsOf';

import { Phone } from './Phone';

/** Splits "(11) 98765-4321" into area code and number, digits only. */
export function getPhonePrefixAndNumber(text: string) {
  const digits = digitsOf(text);
  return { phonePrefix: digits.slice(0, 2), phone: digits.slice(2) };
}

/** Converts a masked cell phone into the account's record. */
export function normalizePhone(maskedPhone: string) {
  const text = maskedPhone.trim();
  return new Phone({
    prefix: text.slice(0, 4).trim().replace('(', '').replace(')', ''),
    phoneNumber: text.slice(4, 15).trim().replace('-', ''),
    type: ZOVPhoneTypeEnum.CELL,
  });
}
