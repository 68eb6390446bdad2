/*
 * Builds the home sections and the menu once per world, then both serves them to signed-in
 * customers and stores them as the default in the shared settings.
 */
import { type Feature, ok, signedIn } from '../../routes.ts';

/**
 * Wraps bare ids as objects. Spreading several calls into one array keeps the written order, and
 * entries with extra fields can stand between them.
 */
const list = (...ids: string[]) => ids.map((id) => ({ id }));

/** Sections of the loyalty home and entries of the menu. */
export const homeModules: Feature = ({ brand, settings }) => {
  const home = {
    sections: [
      { id: 'warning-banner' },
      { id: 'carousel-banner', bannerGroupId: '61fab769b6ea9700127fff10', transitionTimeSeconds: 5 },
      ...list('spotlight', 'my-discounts', 'my-prizes', 'events-ecom', 'member-get-member', 'divider'),
      ...list('nur-open-banking', 'nur-pre-approved-card', 'nur-first-purchase-card'),
      ...list('events', 'google-ad-banner', 'latest-news', 'inapp-review'),
    ],
  };
  // Two places depend on the brand: "ru" gets "vinorra" instead of the brochure, and an additional
  // "blog" entry.
  const menu = {
    fast: list(
      'express-cashier',
      'buy-online',
      'adega',
      'my-discounts',
      brand === 'ru' ? 'vinorra' : 'digital-brochure',
    ),
    list: [
      ...list('my-account', 'change-password', 'my-preferences', 'my-orders', 'notifications', 'saved-cards'),
      ...list('tax-coupon', 'wallet', 'my-discounts', 'my-prizes', 'qr-codes', 'express-cashier', 'shopgo-history'),
      ...list('stores', 'get-ninjas', 'telvo-delivery', 'nur', 'chatbot', 'faq', 'contact-us', 'tutorial'),
      ...list('brand', 'logout'),
    ],
    social: list('facebook', 'instagram', 'twitter', 'youtube', ...(brand === 'ru' ? ['blog'] : [])),
  };
  // The settings hold the same objects that the route returns, so a change to one shows in the
  // other.
  settings.homeDefault = { timeOutMs: 5000, home, menu };
  return { 'GET /api/home-modules': signedIn(() => ok({ home, menu })) };
};
