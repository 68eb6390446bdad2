/*
 * Serves product lookups, live prices, best prices and instalment plans from the goods of one
 * brand. The handlers find a product by id, SKU or EAN, then turn it into a record with the
 * helpers of productRecords, which also take the buyer read from the query. Prices are counted in
 * cents here and leave as reais. Codes that match nothing are dropped from lists, while the page
 * of a single product answers 404.
 */
import { names } from '../data/brands.ts';
import { cents, reais } from '../prices.ts';
import { buyerOf, priceRecord, productRecord } from '../productRecords.ts';
import type { Product } from '../products.ts';
import { type Call, content, type Feature, ok } from '../routes.ts';

const missing = { status: 404, body: { message: 'product.notFound' } };

/** Up to ten times without interest, none below twenty reais: cheap goods have none. */
function installments(cardName: string, price: number) {
  // A price of 129.90 is 12990 cents, and 12990 / 2000 rounds down to 6 instalments. Below 2000
  // cents the result is 0 and the price tree stays empty.
  const installmentMaxNumber = Math.min(10, Math.floor(price / 20_00));
  const priceTree = Array.from({ length: installmentMaxNumber }, (_, i) => ({
    number: i + 1,
    price: reais(Math.round(price / (i + 1))),
    totalPrice: reais(price),
  }));
  return { cardName, installmentMaxNumber, productPrice: reais(price), priceTree };
}

/** Prices, stock and the page of a product. */
export const products: Feature = ({ brand, products: goods }) => {
  const { store } = names[brand];

  // Builds one handler for both live price routes, which differ just in how a code finds its
  // product. A body that is not an array counts as an empty list.
  const livePrices =
    (find: (code: unknown) => Product | undefined) =>
    ({ query, body }: Call) => {
      const sellType = query.get('sellType');
      const found = (Array.isArray(body) ? body : []).flatMap((code) => {
        const product = find(code);
        // '1P' skips offers that have a seller and '3P' skips those without one. With another
        // value or none, the first offer wins.
        const offer = product?.offers.find(({ seller }) => sellType !== (seller ? '1P' : '3P'));
        return product && offer ? [productRecord(goods, product, buyerOf(query), offer)] : [];
      });
      return content(found);
    };

  return {
    'POST /api/ecommerce/:brand/v3/products/:department/skuLivePrice': livePrices((sku) => goods.bySku(sku)),
    'POST /api/ecommerce/:brand/v3/products/:department/livePrice': livePrices((id) => goods.byId(id)),
    'POST /api/ecommerce/:brand/v3/products/:department/ean': ({ body }) =>
      content(
        (Array.isArray(body) ? body : [])
          .flatMap((ean) => goods.byEan(ean)?.id ?? [])
          .map((productId) => ({ productId })),
      ),

    'GET /api/ecommerce/:brand/v4/products/:department/:id/bestPrices': ({ params, query }) => {
      const product = goods.byId(params.id);
      if (!product) return missing;
      const buyer = buyerOf(query);
      const record = productRecord(goods, product, buyer);
      return content({
        ...record,
        sellInfos: product.offers.map((offer) => ({
          ...priceRecord(offer, buyer.isMember, true),
          id: product.id,
          name: offer.seller?.name ?? store,
          storeId: Number(buyer.storeId),
          stock: offer.stock > 0 && goods.isSoldIn(product, buyer.storeId),
          totalQuantity: offer.stock,
        })),
      });
    },
    'GET /api/ecommerce/:brand/v4/products/:department/installmentOption': ({ query }) => {
      // The card plan uses its own price, and falls back to the normal one if that is missing,
      // zero or not a number.
      const price = Number(query.get('productPrice'));
      const plans = [
        installments(`Cartão ${store}`, cents(Number(query.get('nurProductPrice')) || price)),
        installments('Outros cartões', cents(price)),
      ];
      // A plan with a single instalment is no choice, so prices below 40 reais give an empty list.
      return ok(plans.filter(({ installmentMaxNumber }) => installmentMaxNumber > 1));
    },
    'GET /api/guided-purchase/:brand/promotion/nur': ({ query }) =>
      ok({ isNur: goods.bySku(query.get('plu'))?.details.cardPrice ?? false }),
  };
};
