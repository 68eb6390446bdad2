/*
 * Gathers product requests that go to several APIs. The base address is the search API, which only
 * the barcode search uses with a relative path. The other methods put a different API's address in
 * front of their path and pass `useRawUrl` with it.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { RequestSettings } from '@/core/http/request';
import { NALToggleService } from '@/core/toggles/NALToggleService';

import {
  bestPrices,
  type Content,
  idLivePrice,
  type Market,
  type ProductKey,
  type SellerMarket,
  skuLivePrice,
} from './livePrices';

/**
 * Read once at module load, so best-price requests keep the same kind of headers until the app
 * starts again.
 */
const IS_NAL_ACTIVE = NALToggleService.isActive();
const rawUrl: RequestSettings = { useRawUrl: true };

interface EanResponse {
  readonly results: {
    readonly product_suggestions: {
      /** The last segment of `url` is the product's id. */
      readonly suggestions: readonly { readonly url: string; readonly brand?: string }[];
    };
  };
}

export interface InstallmentPrices {
  readonly productPrice: number;
  /** Price with the brand's credit card. */
  readonly nurProductPrice?: number | string | null | undefined;
}

export interface InstallmentOption {
  readonly cardName: string;
  readonly installmentMaxNumber: number;
  readonly priceTree: readonly { readonly number: number; readonly price: number; readonly totalPrice: number }[];
  readonly productPrice: number;
}

/** Best prices of one product, live prices of several, instalments, and look-up by barcode. */
export class ProductService extends BaseService {
  constructor() {
    super(API.SEARCH);
  }

  /**
   * The spread makes a new object, so the headers don't leak into the shared `rawUrl` that the
   * other requests use.
   */
  getBestPriceSettings(): RequestSettings {
    return IS_NAL_ACTIVE ? { ...rawUrl, headers: this.getNalHeader() } : rawUrl;
  }

  searchProductByEan(ean: string) {
    return this.noAuthenticationGet<EanResponse>('search', { ts: 'json-rac', w: ean });
  }

  searchProductByName(name: string) {
    return this.get<unknown>(`${API.PRODUCT}/products/search`, { filter: name }, rawUrl);
  }

  productsFromSKU(skus: readonly ProductKey[], ...market: SellerMarket) {
    return this.post<Content>(`${API.ECOMMERCE}/${skuLivePrice(...market)}`, skus, rawUrl);
  }

  /**
   * Takes `Market` rather than `SellerMarket`, so no sell type reaches the path.
   */
  productsFromIds(ids: readonly ProductKey[], ...market: Market) {
    return this.post<Content>(`${API.ECOMMERCE}/${idLivePrice(...market)}`, ids, rawUrl);
  }

  searchProduct(productId: ProductKey, ...market: Market) {
    return this.get<Content>(`${API.ECOMMERCE}/${bestPrices(productId, ...market)}`, null, this.getBestPriceSettings());
  }

  /**
   * The endpoint takes a list, so the single code is wrapped in an array. `content` is optional,
   * and callers have to handle an answer without it.
   */
  getIdByEan(ean: string, ecomType: string = ZOVEcomTypeEnum.STORE) {
    type ProductIds = { readonly content?: readonly { readonly productId: number }[] };
    return this.post<ProductIds>(`${API.ECOMMERCE}/v3/products/${ecomType}/ean`, [ean], rawUrl);
  }

  /** Whether the product costs less with the brand's credit card. */
  checkProductNur(plu: ProductKey) {
    return this.get<{ readonly isNur: boolean }>(`${API.GUIDED_PURCHASE}/promotion/nur`, { plu }, rawUrl);
  }

  /**
   * The prices travel in the path itself, so the separate query argument is null.
   */
  getInstallmentOptions(
    { productPrice, nurProductPrice }: InstallmentPrices,
    ecomType: string = ZOVEcomTypeEnum.STORE,
  ) {
    // A card price of null, undefined, 0 or empty text is left out. Prices 100 and 90 give
    // `?productPrice=100&nurProductPrice=90`; prices 100 and null give `?productPrice=100`.
    const cardPrice = nurProductPrice ? `&nurProductPrice=${nurProductPrice}` : '';
    const path = `v4/products/${ecomType}/installmentOption?productPrice=${productPrice}${cardPrice}`;
    return this.get<readonly InstallmentOption[]>(`${API.ECOMMERCE}/${path}`, null, rawUrl);
  }
}
