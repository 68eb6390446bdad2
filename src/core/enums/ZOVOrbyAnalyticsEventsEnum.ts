import { BRAND } from '@/environments/brand';

/** Events of the partner programme. A name is mapped to the first entry that it contains, so the order matters. */
export const ZOVOrbyAnalyticsEventsEnum = {
  VIEW_HOME: `orby_${BRAND}_view_home`,
  CATALOG: 'mv_catalog_estrelas',
  EXTRACT_SCREEN: 'mv_extract_screen',
  EXTRACT_STARS: 'mv_extract_estrelas',
  PRODUCT_DETAIL_SCREEN: 'mv_screen_product_detail',
  QUIT_PRODUCT_DETAIL: 'mv_quit_on_product_detail',
  NUMBER_CONFIRMATION_SCREEN: 'mv_number_confirmation_screen',
  EXCHANGE_COMPLETED_SCREEN: 'mv_exchange_completed_screen',
  CANCEL_VOUCHER: 'orby_click_cancel_voucher',
  MV_CANCEL_VOUCHER: 'mv_click_cancel_voucher',
  VIEW_ERROR_SCREEN: 'mv_view_error_screen',
  CLICK_REDEEM_PRODUCT: 'orby_click_redeem_product',
  CLICK_PRODUCT: 'orby_click_product',
  CLICK_REDEEM_AGAIN_PRODUCT: 'orby_click_redeem_again_product',
} as const;
