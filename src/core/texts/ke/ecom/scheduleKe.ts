import type { Texts } from '../../Texts';

export const scheduleKe = {
  'schedule:warning:from-brand': 'do Kelmar',
} satisfies Texts;
