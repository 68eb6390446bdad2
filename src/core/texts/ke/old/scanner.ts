import type { Texts } from '../../Texts';

export const scannerOldTexts = {
  'express-cashier:header-title': 'River Azar Odiri',
} satisfies Texts;
