import type { Texts } from '../../Texts';

export const scheduleRu = {
  'schedule:warning:from-brand': 'do Ruvena',
} satisfies Texts;
