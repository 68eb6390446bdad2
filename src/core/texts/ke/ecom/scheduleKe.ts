import type { Texts } from '../../Texts';

export const scheduleKe: Texts = {
  'schedule:warning:from-brand': 'do Kelmar',
};
