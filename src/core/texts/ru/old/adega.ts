import type { Texts } from '../../Texts';

export const adegaOldTexts: Texts = { 'adega:home:searchbar': 'Olá {{name}}, qual a boa?' };
