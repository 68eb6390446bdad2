import type { Texts } from '../../Texts';

export const scannerOldTexts: Texts = {
  'express-cashier:header-title': 'River Azar Odiri',
};
