import { type Sku, skuOf } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';

/** Returns the current version of a SKU, as the price passed by the previous page may be outdated. */
export const useOfferedSku = (sku: Sku) => skuOf(useProductDetail().productDetail, sku.repositoryId) ?? sku;
