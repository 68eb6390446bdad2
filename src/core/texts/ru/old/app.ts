import type { Texts } from '../../Texts';

export const appOldTexts = {
  'app-name': 'Ruvix',
  'app-under-maintenance:description':
    'O Ruvix está temporariamente indisponível. Tente novamente em alguns instantes.',
} satisfies Texts;
