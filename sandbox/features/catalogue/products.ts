/*
 * Answers the questions that an app asks about known products: live prices by SKU or id, ids by
 * EAN, the product page and the instalment plans. The live-price routes share one handler and
 * differ only in how they find a product. Lists of codes are answered leniently, whereas the page
 * of an unknown product is a 404.
 */
import { names } from '../../data/brands.ts';
import { installments } from '../../installments.ts';
import { cents, reais } from '../../prices.ts';
import { productPage } from '../../productPage.ts';
import { buyerOf, productRecord } from '../../productRecords.ts';
import type { Product } from '../../products.ts';
import { type Call, content, type Feature, ok } from '../../routes.ts';

/** Interest-free instalments; cheap products can only be paid at once. */
function plan(cardName: string, price: number) {
  // `price` is in cents, and the plan shows reais.
  const totalPrice = reais(price);
  const free = installments(price).filter(({ interestRate }) => interestRate === 0);
  const priceTree = [
    { number: 1, price: totalPrice, totalPrice },
    ...free.map(({ quantity, first }) => ({ number: quantity, price: reais(first), totalPrice })),
  ];
  // The count includes the payment at once: with free plans for 2 and 3 instalments the tree has 3
  // entries, so the maximum is 3. It equals the largest number only while the free plans run on
  // from 2 without gaps.
  return { cardName, installmentMaxNumber: priceTree.length, productPrice: totalPrice, priceTree };
}

/** Prices, stock, instalments and page of a product. */
export const products: Feature = (world) => {
  const goods = world.products;
  const { store } = names[world.brand];

  const livePrices =
    (find: (code: unknown) => Product | undefined) =>
    ({ query, body, customer }: Call) => {
      const sellType = query.get('sellType');
      const buyer = buyerOf(query);
      const promised = world.personalOffers.promisedPrices(buyer.storeId, !!customer && buyer.isMember);
      // A body that isn't a list counts as empty. Unknown codes are dropped, so the answer can be
      // shorter than the request and must be matched by product, not by position.
      const found = (Array.isArray(body) ? body : []).flatMap((code) => {
        const product = find(code);
        // "1P" skips offers that have a seller, "3P" skips those without one, and no sellType
        // accepts the first offer of either kind.
        const offer = product?.offers.find(({ seller }) => sellType !== (seller ? '1P' : '3P'));
        if (!product || !offer) return [];
        // Promised prices apply to the shop's own offer, never to another seller's.
        const unitPrice = offer.seller ? undefined : promised.get(product);
        const record = productRecord(goods, product, buyer, offer);
        return [{ ...record, ...(unitPrice && { productPromotion: { unitPrice } }) }];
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
      if (!product) return { status: 404, body: { message: 'product.notFound' } };
      return content(productPage(world, product, buyerOf(query)));
    },
    'GET /api/ecommerce/:brand/v4/products/:department/installmentOption': ({ query }) => {
      const price = Number(query.get('productPrice'));
      // The app's page summarises the first plan beside the price for everybody.
      const plans = [
        plan('Outros cartões', cents(price)),
        plan(`Cartão ${store}`, cents(Number(query.get('nurProductPrice')) || price)),
      ];
      // A plan with only the payment at once is left out, so a cheap product gets an empty list.
      return ok(plans.filter(({ installmentMaxNumber }) => installmentMaxNumber > 1));
    },
    'GET /api/guided-purchase/:brand/promotion/nur': ({ query }) =>
      ok({ isNur: goods.bySku(query.get('plu'))?.details.cardPrice ?? false }),
  };
};
