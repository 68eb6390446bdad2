/*
 * Holds the cart's wholesale label, which names the minimum quantity.
 */
import type { Texts } from '../../Texts';

export const cartCommon: Texts = {
  'cart:cart-product:price-progressive': 'ATACADO A PARTIR DE {{unit}} UNID.',
};
