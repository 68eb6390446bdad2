/*
 * Holds the label for products that can only be delivered.
 */
import type { Texts } from '../../Texts';

export const deliveryCommon: Texts = { 'delivery:delivery-only': 'Somente Entrega' };
