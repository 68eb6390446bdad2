import { lazyComponent } from '@/platform/lazy/lazyComponent';

import { Opening } from './Opening';

/** Entry of the programme. Its code and fonts load when it is first rendered. */
export const OrbyEntry = lazyComponent(async () => {
  // Loads the first pages in parallel with the entry.
  Promise.all([import('../activation/GreetingPage'), import('../home/HomePage')]).catch(() => {});
  const [entry, { loadPartnerFonts }] = await Promise.all([import('./OrbyEntry'), import('../design-system/fonts')]);
  await loadPartnerFonts();
  return entry.OrbyEntry;
}, Opening);
