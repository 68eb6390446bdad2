import settings from '#settings';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { ZOVSellTypeEnum } from '@/core/enums/ZOVSellTypeEnum';

/** Response body of the e-commerce back-end. `content` is unchecked: read it with `readProducts`. */
export interface Content {
  readonly content?: unknown;
}

export type ProductKey = string | number;

/** Determines the prices: store, shop, and whether the customer is in the loyalty programme. */
export type Market = [storeId?: ProductKey, ecomType?: string, isRuvix?: boolean];
export type SellerMarket = [...Market, sellType?: ZOVSellTypeEnum | null];

export const marketQuery = (storeId: ProductKey = settings.STORE_ID, isRuvix = true) =>
  `storeId=${storeId}&isRuvix=${isRuvix}`;

export const skuLivePrice = (...[storeId, ecomType = ZOVEcomTypeEnum.STORE, isRuvix, sellType = null]: SellerMarket) =>
  `v3/products/${ecomType}/skuLivePrice?${marketQuery(storeId, isRuvix)}&sellType=${sellType}`;

export const idLivePrice = (...[storeId, ecomType, isRuvix]: Market) =>
  `v3/products/${ecomType}/livePrice?${marketQuery(storeId, isRuvix)}`;

export const bestPrices = (productId: ProductKey, ...[storeId, ecomType = ZOVEcomTypeEnum.STORE, isRuvix]: Market) =>
  `v4/products/${ecomType}/${productId}/bestPrices?${marketQuery(storeId, isRuvix)}`;
