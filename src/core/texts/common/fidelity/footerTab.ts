import type { Texts } from '../../Texts';

export const footerTab: Texts = {};
