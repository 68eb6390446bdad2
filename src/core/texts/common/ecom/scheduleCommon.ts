import type { Texts } from '../../Texts';

export const scheduleCommon: Texts = {};
