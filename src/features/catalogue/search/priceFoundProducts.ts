/*
 * Exchanges the ids found by a search for priced products in a single request. The running shop
 * decides which product service is asked, and the store and customer from the state go along with
 * the ids. The answer is indexed by SKU, and the found list is then walked against that index.
 */
import { call } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';
import { readPricedProducts } from '@/core/models/readProducts';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { NALProductService } from '@/features/catalogue/products/NALProductService';
import { ProductService } from '@/features/catalogue/products/ProductService';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';

import type { SearchSuccess } from './actions';

const service = new NALProductService();
const wineStoreService = new ProductService();

/**
 * Adds prices to products of the search service. Keeps their order, and drops those that the customer's store doesn't
 * sell.
 */
export function* priceFoundProducts(found: SearchSuccess['productsFromLinx'], sellType?: ZOVSellTypeEnum | null) {
  const running = yield* select(selectCurrentRunning);
  const storeId = yield* select(selectSalesStoreId);
  const user = yield* select(selectUser);
  const prices = running === ZOVEcomTypeEnum.ADEGA ? wineStoreService : service;
  const skus = found.map(({ id }) => id);
  const answer = yield* call(() => prices.productsFromSKU(skus, storeId, running ?? undefined, user?.ruvix, sellType));

  // A Map compares keys strictly, so both sides become strings: SKU 51 would otherwise never match
  // the id "51".
  const bySku = new Map(readPricedProducts(answer.content).map((product) => [String(product.sku), product]));
  return found.flatMap(({ id, trackingId }) => {
    // For found ids 7, 8, 9 and an answer with 9 and 7, the result is 7, 9. `Object.assign` keeps
    // the product instance, where a spread would lose its prototype.
    const product = bySku.get(String(id));
    return product ? [Object.assign(product, { trackingId })] : [];
  });
}
