import type { Texts } from '../../Texts';

export const searchFiltersCommon: Texts = {};
