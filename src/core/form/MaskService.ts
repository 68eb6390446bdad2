/*
 * Formats text by mask type, turns it back into a raw value and checks it. Money has its own path,
 * so `12,34` becomes 1234 / 100 = 12.34.
 */
import { ZOVMaskEnum } from '@/core/enums/ZOVMaskEnum';
import { digitsOf } from '@/utils/digitsOf';
import { fillPattern, isValidCpf, maskPatterns, maskMoney } from '@/utils/masking';

const patterns = {
  [ZOVMaskEnum.PHONE]: maskPatterns.phone,
  [ZOVMaskEnum.CPF]: maskPatterns.cpf,
  [ZOVMaskEnum.CNPJ]: maskPatterns.cnpj,
  [ZOVMaskEnum.DATETIME]: maskPatterns.date,
  [ZOVMaskEnum.ZIP_CODE]: maskPatterns.zipCode,
} as const;

/** Masks for Brazilian documents, phones, postcodes, dates and amounts. */
export const MaskService = {
  toMask: (type: ZOVMaskEnum, text: string) =>
    type === ZOVMaskEnum.MONEY ? maskMoney(text) : fillPattern(patterns[type], text),
  /** Returns the digits or, for money, the amount in reais. */
  toRawValue: <T extends ZOVMaskEnum>(type: T, text: string) =>
    (type === ZOVMaskEnum.MONEY ? Number(digitsOf(text)) / 100 : digitsOf(text)) as T extends 'money' ? number : string,
  // Except for a CPF, text is valid if masking it again changes nothing. This checks the format,
  // not whether a date exists.
  isValid: (type: ZOVMaskEnum, text: string) =>
    type === ZOVMaskEnum.CPF ? isValidCpf(text) : MaskService.toMask(type, text) === text,
};
