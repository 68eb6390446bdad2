import type { Texts } from '../../Texts';

export const mealKitOldTexts: Texts = {
  'common:confirm': 'Confirmar',
  'confirm-modal:back-to-home': 'Você deseja voltar para o início do Ruvena?',
};
