/*
 * Offers the invitations page, whose code loads when first shown, and its provider.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { MGMProvider } from './MGMProvider';

export const invitations: Area = {
  routes: { MGM: lazyPage(async () => (await import('./MGMPage')).MGMPage) },
  providers: { MGMProvider },
};
