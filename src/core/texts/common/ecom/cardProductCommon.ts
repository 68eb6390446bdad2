/*
 * Holds the texts of product cards: unit prices, limits, expiry and offer labels.
 */
import type { Texts } from '../../Texts';

/**
 * The percent sign is part of some texts, so 50 and 2 give "50% OFF NA 2ª UNID.". The `absolute`
 * label has no sign or currency, so its value must arrive fully formatted.
 */
export const cardProductCommon = {
  'cardproduct:unitPrice': 'A unidade sai por',
  'cardproduct:unit': '{{percent}}% OFF NA {{quantity}}ª UNID.',
  'cardproduct:expires': 'Expira em {{days}} dia(s)',
  'cardproduct:expires:today': 'Expira hoje',
  'cardproduct:limit': 'Até {{limit}} unid',
  'cardproduct:subscription-price': 'Assinante Vinorra',
  'cardproduct:added-label': 'Adicionado',
  'cardproduct:progressive-price': 'A partir de {{quantity}} unid.:',
  'card-product-offer-label:pack': 'Leve {{unit}} pague {{value}}',
  'card-product-offer-label:percent': '{{value}}% OFF',
  'card-product-offer-label:absolute': '{{value}} OFF',
  'card-product-offer-label:unit': '{{value}}% OFF na {{unit}}ª',
  'card-product-offer-label:progressive-price': 'Atacado',
  'cardproduct:sold-by': 'Vendido por:',
  'cardproduct:sponsored-text': 'Patrocinado',
} satisfies Texts;
