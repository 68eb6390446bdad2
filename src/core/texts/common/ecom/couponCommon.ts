/*
 * Holds the texts for entering a coupon, its errors and its discount.
 */
import type { Texts } from '../../Texts';

/**
 * The discount text brings its own minus sign, so the value has to be passed without one.
 */
export const couponCommon = {
  'coupon:input:do-you-have-coupon': 'Possui cupom de desconto?',
  'coupon:input:insert-your-coupon': 'Digite seu cupom',
  'coupon:error:not-informed': 'Cupom não foi informado',
  'coupon:error:in-use': 'Cupom em uso',
  'coupon:error:unavailable': 'Cupom não encontrado!',
  'coupon:error:general-add': 'Ocorreu um erro ao adicionar o cupom',
  'coupon:error:general-remove': 'Ocorreu um erro ao remover o cupom',
  'coupon:label:discount-value': '- {{value}}',
} satisfies Texts;
