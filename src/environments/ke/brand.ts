/*
 * Kelmar's values on top of the shared ones. common is spread first, so that a brand can replace a
 * shared value by repeating its name.
 */
import { common } from '../common';

export const brand = {
  ...common,
  BRAND: 'ke',
  STORE_ID: 601,
  GB_CHANNEL: 'GBAPPKE',
  APP_PRODUCT_ECOM: 'Ecommerce KE',
  APP_PRODUCT_FIDELITY: 'Clube Kelmar',
  APP_PRODUCT_SCAN_AND_GO: 'ke:scan-go',
  APP_PRODUCT_SHOP_AND_GO: 'Shop e Go KE',
  CUSTOMER_SERVICE_NAME: 'Central de Atendimento do Clube Kelmar',
  CUSTOMER_SERVICE_PHONE: '0800\u00a0000\u00a02002',
  URL_BROCHURE_SHORT_LINK: 'https://kelmar.example/folheto',
} as const;
