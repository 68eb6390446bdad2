import type { Texts } from '../../Texts';

export const deliveryOldTexts = {
  'common:cancel': 'Cancelar',
  'store:select:title': 'Escolha uma loja perto de você',
  'store:warning:no-schedule-date':
    'Desculpe, atingimos a capacidade máxima de pedidos diários desta loja. Por favor, tente novamente amanhã.',
} satisfies Texts;
