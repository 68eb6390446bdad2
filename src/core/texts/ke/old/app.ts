import type { Texts } from '../../Texts';

export const appOldTexts = {
  'app-name': 'Clube Kelmar',
  'app-under-maintenance:description':
    'O Clube Kelmar está temporariamente indisponível. Tente novamente em alguns instantes.',
} satisfies Texts;
