import type { Texts } from '../Texts';

export const commonTextsRu = {
  'common:brand': 'Ruvena',
  'common:fidelity-program': 'Ruvix',
  'common:nur-card': 'Cartão Ruvena',
  'common:simple-brand': 'Ruvena',
  'common:accessibility:brand-logo': 'Logotipo do Ruvix',
  'common:accessibility:fidelity-logo': 'Logotipo do Ruvix',
} satisfies Texts;
