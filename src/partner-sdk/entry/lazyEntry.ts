import { lazyComponent } from '@/platform/lazy/lazyComponent';

import { Opening } from './Opening';

/** Entry of the programme. Its code, the first pages and the fonts load when it is first rendered. */
export const OrbyEntry = lazyComponent(async () => {
  // Starts these downloads together with the entry's, which would request them only afterwards.
  Promise.all([
    import('../activation/GreetingPage'),
    import('../home/HomePage'),
    import('../vouchers/list/MyExchangesPage'),
  ]).catch(() => {});
  const [entry, { preloadFirstPages }, { loadPartnerFonts }] = await Promise.all([
    import('./OrbyEntry'),
    import('./preloadPages'),
    import('../design-system/fonts'),
  ]);
  // A page that failed to load offers a retry itself.
  await Promise.all([loadPartnerFonts(), preloadFirstPages().catch(() => {})]);
  return entry.OrbyEntry;
}, Opening);
