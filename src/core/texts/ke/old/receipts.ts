import type { Texts } from '../../Texts';

export const receiptsOldTexts = {
  'consumption-habit:my-economy:title': 'Minha Economia Kelmar',
  'tax-coupon:list:help':
    'Consulte seus cupons fiscais. Disponível apenas para compras identificadas como Cliente Clube Kelmar em lojas que possuem o Cupom Fiscal Digital.',
} satisfies Texts;
