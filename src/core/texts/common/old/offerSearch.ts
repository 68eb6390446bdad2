import type { Texts } from '../../Texts';

export const offerSearchOldTexts = {
  'offer-search:placeholder': 'Pesquisar',
  'promotion:availability': 'Disponibilidade:',
  'stock-status:high': 'Alto',
  'stock-status:legend': 'Legenda',
  'stock-status:low': 'Baixo',
  'stock-status:medium': 'Médio',
  'stock-status:title': 'Nível do estoque:',
} satisfies Texts;
