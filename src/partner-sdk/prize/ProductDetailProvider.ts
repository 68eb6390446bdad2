import { createProvider } from '../providers/createProvider';

export interface ProductDetail {
  /** The prize that was loaded last, as the back-end tells it. */
  productDetail: Readonly<Record<string, any>>;
  /** Its offers by partner. */
  productDetailFormated: readonly Readonly<Record<string, any>>[];
  loading: boolean;
  getProductDetail(id: string, skuRepositoryId?: string): Promise<void>;
  setProductDetail(prize: Readonly<Record<string, any>>): void;
  setProductDetailFormatted(offers: readonly Readonly<Record<string, any>>[]): void;
}

export const [ProductDetailProvider, useProductDetail] = createProvider((): Partial<ProductDetail> => ({}));
