import type { ProductFields } from '@/models/CategoryProduct';

interface Note {
  /** HTML. */
  readonly value?: string;
}

export interface NutritionalRow {
  readonly label: string;
  readonly value?: string;
  readonly vd?: string;
}

/** What a bar code stands for, as the product information page shows it. */
export interface ScannedProduct extends Pick<ProductFields, 'name' | 'shortDescription' | 'shelfList' | 'brand'> {
  readonly mapOfImages?: readonly { readonly MEDIUM?: string }[];
  readonly nutritionalMap?: { readonly cabecalho?: Note; readonly rodape?: Note };
  readonly table: readonly NutritionalRow[];
}
