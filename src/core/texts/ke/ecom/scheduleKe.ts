import type { Texts } from '../../Texts';

export const scheduleKe: Texts = {};
