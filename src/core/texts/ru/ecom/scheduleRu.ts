import type { Texts } from '../../Texts';

export const scheduleRu: Texts = {
  'schedule:warning:from-brand': 'do Ruvena',
};
