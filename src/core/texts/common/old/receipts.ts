import type { Texts } from '../../Texts';

export const receiptsOldTexts = {
  'common:no-records-this-month': 'Você não possui registros nesse mês',
  'consumption-habit:consumption-detail:title': 'Detalhe de consumo',
  'consumption-habit:open-detail': 'Detalhe do consumo',
  'tax-coupon:action:current-month': 'Mês atual',
  'tax-coupon:action:last-three-months': 'Últimos 3 meses',
  'tax-coupon:action:past-month': 'Mês anterior',
  'tax-coupon:card:unavaible:message': 'Esta loja ainda não participa do Cupom Fiscal Digital.',
  'tax-coupon:list:card:date': 'Data: ',
  'tax-coupon:list:card:status:available': 'Cupom fiscal disponível',
  'tax-coupon:list:card:status:not-available': 'Cupom fiscal indisponível',
  'tax-coupon:list:card:store': 'Loja: ',
  'tax-coupon:list:card:value': 'Valor da compra: R${{value}}',
  'tax-coupon:list:date-interval': '{{from}} - {{to}}',
  'tax-coupon:list:help':
    'Consulte seus cupons fiscais. Disponível apenas para compras identificadas como Ruvix em lojas que possuem o Cupom Fiscal Digital.',
  'tax-coupon:list:no-cards': 'Você ainda não possui cupons para consulta.',
  'tax-coupon:title': 'Cupom Fiscal Digital',
} satisfies Texts;
