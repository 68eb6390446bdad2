/** Events of the buttons on the loyalty home. */
export const ZOVAnalyticsHomeEventsEnum = {
  NOTIFICATIONS: 'Notificacoes',
  MY_PRIZES_MORE: 'Banner_MeusPremios_VerZure',
  MY_PRIZES: 'Banner_MeusPremios',
  MY_DISCOUNT_MORE: 'Banner_MeuDesconto_VerZure',
  MY_DISCOUNT_BUTTON: 'Botao_MeuDesconto_AtiveSeusDesc',
  MY_DISCOUNT_PRODUCT: 'Banner_MeuDesconto_Produto',
  MGM_BUTTON: 'Botao_ConvideEGanhe',
  GOOGLE_AD: 'Banner_AdManager',
} as const;
/**
 * Union of the reported names. Their prefix tells the element apart, `Botao_` for buttons and
 * `Banner_` for banners, but `NOTIFICATIONS` has none.
 */
export type ZOVAnalyticsHomeEventsEnum = (typeof ZOVAnalyticsHomeEventsEnum)[keyof typeof ZOVAnalyticsHomeEventsEnum];
