import type { Texts } from '../../Texts';

export const productPageOldTexts = {
  'cart:freight': 'Frete',
  'common:cold': 'Gelada',
  'common:cold-beer': 'Cerveja Gelada',
  'commons:daily-values': 'Valores diários',
  'commons:item': 'Item',
  'commons:percent': '%',
  'commons:quantity': 'Qtd.',
  'commons:quantity-portion': 'Qtde. por porção',
  'productdetail:nostock': 'SEM ESTOQUE',
  'store-product-detail:installment-text': '{{installmentsQuantity}}x de {{installmentPrice}} s/ juros',
  'store-product-detail:play-video': 'Assistir ao vídeo',
  'store-product-detail:price-from': 'de {{priceFrom}} por',
  'store-product-detail:product-sku': 'Cód.: {{sku}}',
  'store-product-detail:seller': 'Vendido e entregue por',
  'storeproductdetail:unit-price': 'A unid. sai por: {{unitPrice}}',
} satisfies Texts;
