/** Showcase names for the clicks on banners and menus of the e-commerce home. */
export const ZOVAnalyticsShowcaseNameTypeEnum = {
  CAROUSEL_NAME: 'App Tv Flash',
  CAROUSEL_FOOTER_NAME: 'App Footer Tv Flash',
  CAROUSEL_TYPE: 'Carrossel',
  HORIZONTAL_MENU_NAME: 'App Menu Horizontal',
  HORIZONTAL_MENU_TYPE: 'Menu Horizontal',
  HORIZONTAL_MENU_OFFER_NAME: 'Ofertas',
  HORIZONTAL_MENU_BEST_SELLER: 'Zure Vendidos',
  HORIZONTAL_MENU_BOUGHT_NAME: 'Já Comprei',
  HORIZONTAL_MENU_ORDERS_NAME: 'Pedidos',
  HORIZONTAL_MENU_WINECLUB_NAME: 'Vinorra',
  CATEGORY_NAME: 'App Categorias',
  CATEGORY_TYPE: 'Banner',
} as const;
/**
 * Showcase names and showcase types share this union, so the compiler accepts `'Banner'` where a
 * name is meant. Picking a `_NAME` and `_TYPE` that belong together is up to the caller.
 */
export type ZOVAnalyticsShowcaseNameTypeEnum =
  (typeof ZOVAnalyticsShowcaseNameTypeEnum)[keyof typeof ZOVAnalyticsShowcaseNameTypeEnum];
