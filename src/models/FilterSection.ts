/** A filter group of a product list. Options may have further fields. */
export interface FilterOption {
  readonly title: string;
  /** How many products it leaves. */
  readonly number?: number | null;
  /** Only enabled options are shown. */
  readonly enable?: boolean | null;
  readonly isSelected?: boolean | null;
  readonly url?: string | null;
  readonly uiLink?: string | null;
}

/** A group of options, as category pages and offers send them. */
export interface FilterSection<Option extends FilterOption = FilterOption> {
  readonly id?: string | null;
  /** Text key or text. */
  readonly title: string;
  readonly navItemList?: readonly Option[] | null;
}
