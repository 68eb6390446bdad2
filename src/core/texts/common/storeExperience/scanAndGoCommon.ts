import type { Texts } from '../../Texts';

export const scanAndGoCommon: Texts = {};
