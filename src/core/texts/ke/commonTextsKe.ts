import type { Texts } from '../Texts';

export const commonTextsKe = {
  'common:brand': 'Clube Kelmar',
  'common:fidelity-program': 'Clube Kelmar',
  'common:nur-card': 'Cartão Kelmar',
  'common:simple-brand': 'Kelmar',
  'common:accessibility:brand-logo': 'Logotipo do Kelmar',
  'common:accessibility:fidelity-logo': 'Logotipo do Clube Kelmar',
} satisfies Texts;
