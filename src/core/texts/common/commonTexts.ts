import type { Texts } from '../Texts';

export const commonTexts: Texts = {
  'common:asterisk': 'asterisco',
  'common:to-buy-online': 'Zedori dodeve',
};
