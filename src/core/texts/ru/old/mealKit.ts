import type { Texts } from '../../Texts';

export const mealKitOldTexts = {
  'common:confirm': 'Confirmar',
  'confirm-modal:back-to-home': 'Você deseja voltar para o início do Ruvena?',
} satisfies Texts;
