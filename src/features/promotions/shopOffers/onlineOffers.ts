import { call, type SagaGenerator } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';
import { requireList } from '@/core/http/requireValue';
import { OfferMapIn } from '@/core/models/fieldMaps';
import { Offer, type OfferProduct } from '@/core/models/Offer';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { NALProductService } from '@/features/catalogue/products/NALProductService';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import { hasEnded, toOffers } from '@/features/promotions/personalOffers/categoryPromotions';

import { pluOf, skuOf } from './productCodes';
import { pictureOf, pricesInShop, pricesOf, type ShopProduct } from './ShopProduct';

const service = new NALProductService();

/** Resolves to the products that the customer's store has in stock, by PLU. */
function* fetchShopProducts(plus: readonly (string | number | undefined)[]) {
  const found = new Map<string, ShopProduct>();
  if (plus.length === 0) return found;
  const storeId = yield* select(selectSalesStoreId);
  const user = yield* select(selectUser);
  const { content } = yield* call(() =>
    service.productsFromSKU(plus.map(skuOf), storeId, ZOVEcomTypeEnum.STORE, user?.ruvix, ZOVSellTypeEnum.ZOV),
  );
  for (const product of requireList(content as readonly ShopProduct[] | null, 'products')) {
    if (product.stock && product.price) found.set(pluOf(product.sku), product);
  }
  return found;
}

interface OfferRecord {
  readonly endDate?: string | null | undefined;
  readonly mainProduct?: OfferProduct | undefined;
  readonly description?: string | undefined;
  readonly image?: string | undefined;
  readonly price?: object | undefined;
  readonly multipleProducts?: boolean | undefined;
}

/** Overrides an offer's data with the shop's, so that the shown price is the one that the cart charges. */
function inShop({ description, image, price }: OfferRecord, product: ShopProduct) {
  return {
    description: product.name ?? description,
    image: pictureOf(product) ?? image,
    price: pricesInShop(price, product),
    ecom: { id: product.id, stock: product.stock },
  };
}

/**
 * Converts records to offers that the shop can fulfil. Drops offers that have ended, and those whose only product isn't
 * in stock.
 */
export function* toOnlineOffers(records: readonly OfferRecord[]): SagaGenerator<readonly Offer[]> {
  const running = records.filter((record) => !hasEnded(record));
  const single = running.filter(({ multipleProducts }) => !multipleProducts);
  const found = yield* fetchShopProducts(single.map(({ mainProduct }) => mainProduct?.plu));
  const sold = running.flatMap((record) => {
    if (record.multipleProducts) return [record];
    const product = found.get(pluOf(record.mainProduct?.plu));
    return product ? [{ ...record, ...inShop(record, product) }] : [];
  });
  return toOffers(sold, (record) => new Offer(record, OfferMapIn));
}

/**
 * Converts an offer of the loyalty area for the shop. Returns undefined if it has ended or its product isn't in stock.
 */
export function* toOnlineOffer(offer: Offer): SagaGenerator<Offer | undefined> {
  if (hasEnded(offer)) return undefined;
  if (offer.isMultiplePlu) return offer;
  const plu = offer.mainProduct?.plu;
  const product = (yield* fetchShopProducts([plu])).get(pluOf(plu));
  return product && new Offer(Object.assign({}, offer, inShop(offer, product)));
}

/** Returns the products of an offer that are in stock, with the shop's prices. */
export function* toOnlineProducts(products: readonly OfferProduct[]): SagaGenerator<readonly OfferProduct[]> {
  const found = yield* fetchShopProducts(products.map(({ plu }) => plu));
  return products.flatMap((product) => {
    const sold = found.get(pluOf(product.plu));
    if (!sold) return [];
    const { value, initialValue } = pricesOf(sold);
    return {
      ...product,
      name: sold.name ?? product.name,
      image: pictureOf(sold) ?? product.image,
      ecom: { id: sold.id, stock: true, price: value, originalPrice: initialValue },
    } as OfferProduct;
  });
}
