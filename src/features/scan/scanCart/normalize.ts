import { API } from '@/core/http/API';
import { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';

import type { SentBasket } from './actions';

interface Line {
  readonly thumbPath?: string | null | undefined;
  readonly name?: string | null | undefined;
  readonly totalPrice?: number | null | undefined;
  readonly totalPricePromotion?: number | null | undefined;
}

/** Returns a picture's address; the back-end sends it in full or as a path. */
export function pictureOf(thumbPath: string | null | undefined) {
  if (!thumbPath) return '';
  return thumbPath.includes('https://') ? thumbPath : API.IMAGE + thumbPath;
}

/** Adds the fields that the scan-and-go screens read from a cart's line. */
export const normalize = <L extends Line>(line: L) => ({
  ...line,
  uri: pictureOf(line.thumbPath),
  description: line.name,
  from: line.totalPrice,
  to: line.totalPricePromotion,
});

export const normalizeProductList = <B extends SentBasket>(basket: B) => ({
  ...basket,
  productList: (basket.productList ?? []).map((line) => new ScanAndGoProduct(normalize(line))),
});
