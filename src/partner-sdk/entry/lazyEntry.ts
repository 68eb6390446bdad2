import { lazyComponent } from '@/platform/lazy/lazyComponent';

import { Opening } from './Opening';

/** The entry, whose code and letters load when it is first shown. */
export const OrbyEntry = lazyComponent(async () => {
  // The first pages come along, not one after the other.
  Promise.all([import('../activation/GreetingPage'), import('../home/HomePage')]).catch(() => {});
  const [entry, { loadPartnerFonts }] = await Promise.all([import('./OrbyEntry'), import('../design-system/fonts')]);
  await loadPartnerFonts();
  return entry.OrbyEntry;
}, Opening);
