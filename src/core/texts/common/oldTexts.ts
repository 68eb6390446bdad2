import type { Texts } from '../Texts';

export const oldTexts: Texts = {
  'accessibility:back-button': 'Voltar',
  loading: 'Carregando...',
};
