/*
 * Builds the ecommerce requests that the category loaders run through the shared instance at the
 * end. Departments, banners and a category's products each have their own path, and the inherited
 * get sends the query with it. The banner methods share a store id kept on the instance, so
 * getCategoriesAdega has to store it before getBanner builds its query.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { EcomBaseService } from '@/core/http/EcomBaseService';
import type { Query, RequestSettings } from '@/core/http/request';
import type { FilterSection } from '@/core/models/FilterSection';
import { NALToggleService } from '@/core/toggles/NALToggleService';

type StoreId = string | number | undefined;

interface CategoriesQuery {
  readonly storeId: StoreId;
  readonly showSub?: boolean | undefined;
  readonly isNewCategories?: boolean | undefined;
  readonly ecomType?: string | undefined;
}

/** A page of a category's products, with the side menu of its subcategories and filters. */
export interface CategoryPageContent {
  readonly products?: readonly unknown[] | null;
  readonly totalElements?: number;
  readonly totalPages?: number;
  readonly categories?: readonly { readonly name: string; readonly uiLink: string }[] | null;
  readonly sideBarMenu?: { readonly navList?: readonly FilterSection[] | null } | null;
}

interface BannerEntry {
  readonly link?: string;
  readonly mediaPath?: string;
}

const sortedByName: readonly unknown[] = ['sort_name asc', 'sort_name desc'];

export class CategoriesService extends BaseService {
  /**
   * Written by getCategoriesAdega and read by getBanner within the same synchronous call, so
   * parallel banner requests cannot pick up each other's store.
   */
  private bannerStoreId: StoreId;

  constructor() {
    super(API.ECOMMERCE, {});
  }

  getCategoriaSettings(): RequestSettings {
    // The toggle is read for each request, so a change applies from the next call on.
    const headers = NALToggleService.isActive()
      ? EcomBaseService.getNalHeader()
      : EcomBaseService.getMarketPlaceHeader();
    return { noEncode: true, headers };
  }

  getCategories({ storeId, showSub, isNewCategories, ecomType = ZOVEcomTypeEnum.STORE }: CategoriesQuery) {
    return this.get<{ readonly content?: readonly object[] | null }>(`v3/products/categories/${ecomType}`, {
      storeId,
      showSub,
      isNewCategories,
    });
  }

  getBanner(place: string, key: string, isRuvix = true) {
    const query = `storeId=${this.bannerStoreId}&isRuvix=${isRuvix}&isProductBanner=true`;
    return this.get<{ readonly content?: readonly BannerEntry[] | null }>(
      `v2/products/banner/adega/${place}/${key}?${query}`,
    );
  }

  getCategoriesAdega(storeId: StoreId, key: string, isRuvix = true) {
    this.bannerStoreId = storeId;
    return this.getBanner('adega-home', key, isRuvix);
  }

  /** `link` is the category's link, with the leading "/". */
  getProducts(ecomType: string, link: string, params: Query) {
    const { ftr } = params;
    // The settings carry noEncode, so the filter is encoded here: "a b" becomes "a%20b". When
    // sorting by name, or without a filter, the params go out as they came. The spread leaves the
    // caller's object untouched.
    const query = ftr && !sortedByName.includes(params.s) ? { ...params, ftr: encodeURI(String(ftr)) } : params;
    return this.get<{ readonly content?: CategoryPageContent | null }>(
      `categoria/${ecomType}${link}`,
      query,
      this.getCategoriaSettings(),
    );
  }
}

export const categoriesService = new CategoriesService();
