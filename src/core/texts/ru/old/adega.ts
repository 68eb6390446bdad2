import type { Texts } from '../../Texts';

export const adegaOldTexts = { 'adega:home:searchbar': 'Olá {{name}}, qual a boa?' } satisfies Texts;
