/**
 * Names of input masks, among them Brazil's CPF and CNPJ tax numbers.
 */
export const ZOVMaskEnum = {
  PHONE: 'cel-phone',
  CPF: 'cpf',
  CNPJ: 'cnpj',
  DATETIME: 'datetime',
  MONEY: 'money',
  ZIP_CODE: 'zip-code',
} as const;
export type ZOVMaskEnum = (typeof ZOVMaskEnum)[keyof typeof ZOVMaskEnum];
