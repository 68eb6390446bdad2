/*
 * Keys of information content; the one for digital identification ends with the current brand.
 */
import { BRAND } from '@/environments/brand';

export const ZOVInformationKeyEnum = {
  HOW_WORKS: 'como-funciona',
  HOW_ACTIVATE: 'como-ativar-cartao',
  DIGITAL_PAYMENT: 'pagamento-digital',
  DIGITAL_IDENTIFICATION: `identificacao-digital.${BRAND}`,
} as const;
