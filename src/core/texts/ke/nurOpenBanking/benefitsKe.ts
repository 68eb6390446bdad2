import type { Texts } from '../../Texts';

export const benefitsKe = {
  'benefits:points:money-to-points': 'R$ 100,00 em compras = 3 pontos\n',
  'benefits:points:options': 'Demais compras:\n',
  'benefits:points:convert:first-value': 'R$ 100,00 em compras = 1,5 pontos',
  'benefits:points:option:first': '\n',
  'benefits:points:convert:second-value': '1 ponto = R$ 1 crédito na fatura',
  'benefits:points:option:second': ' ',
} satisfies Texts;
