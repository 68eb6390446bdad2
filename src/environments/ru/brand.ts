/*
 * Ruvix's values on top of the shared ones. "as const" keeps BRAND the literal 'ru', which
 * Settings requires instead of any string.
 */
import { common } from '../common';

export const brand = {
  ...common,
  BRAND: 'ru',
  STORE_ID: 501,
  GB_CHANNEL: 'GBAPPRU',
  APP_PRODUCT_ECOM: 'Ecommerce RU',
  APP_PRODUCT_FIDELITY: 'Ruvix',
  APP_PRODUCT_SCAN_AND_GO: 'ru:scan-go',
  APP_PRODUCT_SHOP_AND_GO: 'Shop e Go RU',
  CUSTOMER_SERVICE_NAME: 'Central de Atendimento do Ruvix',
  CUSTOMER_SERVICE_PHONE: '0800\u00a0000\u00a02001',
} as const;
