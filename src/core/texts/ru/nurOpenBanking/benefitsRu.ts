import type { Texts } from '../../Texts';

export const benefitsRu = {
  'benefits:points:money-to-points': 'R$1,00 = 1 ponto\n',
  'benefits:points:options': 'São duas opções para usar:\n',
  'benefits:points:convert:first-value': '1 ponto = 1 milha',
  'benefits:points:option:first': ' (TudoAzul) ou\n',
  'benefits:points:convert:second-value': '0,7 milha',
  'benefits:points:convert:third-value': '0,88 milha',
  'benefits:points:option:second': ' (Smiles ou LatamPass)',
} satisfies Texts;
