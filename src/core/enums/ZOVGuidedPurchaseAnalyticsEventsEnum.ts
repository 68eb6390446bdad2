/** Events of guided purchase and personal discounts. */
export const ZOVGuidedPurchaseAnalyticsEventsEnum = {
  PRESS_BUY_ONLINE: 'click_compre_md',
  ACTIVATE: 'click_active_md',
  FILTER: 'MeusDescontosFiltros',
  OPEN_CATEGORY: { ANALYTICS: 'click_active_md_categoria', ADOBE: 'moreOptions' },
} as const;
