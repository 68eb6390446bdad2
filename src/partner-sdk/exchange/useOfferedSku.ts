import { type Sku, skuOf } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';

/** As it is offered now: the page before may have handed on an older price. */
export const useOfferedSku = (sku: Sku) => skuOf(useProductDetail().productDetail, sku.repositoryId) ?? sku;
