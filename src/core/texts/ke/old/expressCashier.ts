import type { Texts } from '../../Texts';

export const expressCashierOldTexts = {
  'express-cashier:go-to-cashier-two': 'River Azar Odiri {{cashier}}, ',
  'express-cashier:header-title': 'River Azar Odiri',
} satisfies Texts;
