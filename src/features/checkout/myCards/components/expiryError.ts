import { ZOVCreditCardValidationStatusEnum as Status } from '@/core/enums/ZOVCreditCardValidationStatusEnum';

/** Returns the text key of the error in an expiry "MM/YY". A card is valid until the end of that month. */
export function expiryError(expiry: string, status: Status) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(expiry) ?? [];
  if (month && new Date(2000 + Number(year), Number(month)) <= new Date()) return 'card:expiry:past';
  return status === Status.INVALID ? 'card:expiry:invalid' : undefined;
}
