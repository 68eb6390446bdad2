import { ZOVMaskEnum } from '@/core/enums/ZOVMaskEnum';

import { digitsOf } from './digitsOf';
import { MaskService } from './MaskService';
import { nameRegexWithAccents } from './patterns';

/** A mask turns what a customer types into what the field shows. Nothing typed stays nothing. */
type Typed = string | null | undefined;
type Mask = <T extends Typed>(text: T) => T extends string ? string : T;

const mask = (toMask: (text: string) => string) => ((text: Typed) => (text ? toMask(text) : text)) as Mask;

export const cpfMask = mask((text) => MaskService.toMask(ZOVMaskEnum.CPF, text));
export const cnpjMask = mask((text) => MaskService.toMask(ZOVMaskEnum.CNPJ, text));
export const cellphoneMask = mask((text) => MaskService.toMask(ZOVMaskEnum.PHONE, text));
export const dateMask = mask((text) => MaskService.toMask(ZOVMaskEnum.DATETIME, text));
export const onlyNumbersMask = mask(digitsOf);
export function cepMask<T extends Typed>(text: T) {
  const digits = onlyNumbersMask(text);
  return digits && digits.length > 5 ? `${digits.slice(0, 5)}-${digits.slice(5, 9)}` : digits;
}
export const nameMask = mask((text) => text.replace(nameRegexWithAccents, ''));
export const firstNameMask = mask((text) => nameMask(text).trim());
export const nicknameMask = (text?: string | null) => (text?.trim() ? nameMask(text) : '');

/** Typed digits fill the amount from the right; a number is an amount in reais. */
export function moneyMask<T extends string | number | null | undefined>(value: T) {
  if (typeof value === 'number') return MaskService.toMask(ZOVMaskEnum.MONEY, value.toFixed(2));
  return value ? MaskService.toMask(ZOVMaskEnum.MONEY, value) : value;
}

/** The amount behind a text of `moneyMask`. */
export const moneyToRaw = <T extends Typed>(text: T) => (text ? MaskService.toRawValue(ZOVMaskEnum.MONEY, text) : text);
