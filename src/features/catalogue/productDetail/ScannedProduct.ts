import type { ProductFields } from '@/core/models/CategoryProduct';

interface Note {
  /** HTML. */
  readonly value?: string;
}

export interface NutritionalRow {
  readonly label: string;
  readonly value?: string;
  readonly vd?: string;
}

/** Product found by its barcode, as shown on the product information page. */
export interface ScannedProduct extends Pick<ProductFields, 'name' | 'shortDescription' | 'shelfList' | 'brand'> {
  readonly mapOfImages?: readonly { readonly MEDIUM?: string }[];
  readonly nutritionalMap?: { readonly cabecalho?: Note; readonly rodape?: Note };
  readonly table: readonly NutritionalRow[];
}
