import { createProvider } from '../providers/createProvider';

/** One block of a page of content. */
export interface ContentBlock {
  readonly name: string;
  readonly repositoryId?: string;
  readonly configuration?: Readonly<Record<string, any>>;
}

export interface ProductOptions {
  /** Loads a page by its id, such as "ruvena-home". */
  getProductOptions(contentId: string): Promise<void>;
  getBrandOptions(): Promise<void>;
  productOptions: readonly ContentBlock[];
  /** The partners with online stores. */
  brandOptions: Readonly<Record<string, any>> | undefined;
  displayName: string;
  loading: boolean;
}

export const [ProductOptionsProvider, useProductOptions] = createProvider((): Partial<ProductOptions> => ({}));
