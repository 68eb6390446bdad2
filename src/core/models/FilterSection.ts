/** Option of a filter group. Back-ends may send further fields. */
export interface FilterOption {
  readonly title: string;
  /** Number of matching products. */
  readonly number?: number | null;
  /** Disabled options are hidden. */
  readonly enable?: boolean | null;
  readonly isSelected?: boolean | null;
  readonly url?: string | null;
  readonly uiLink?: string | null;
}

/** Filter group of category pages and offers. */
export interface FilterSection<Option extends FilterOption = FilterOption> {
  readonly id?: string | null;
  /** Text key or text. */
  readonly title: string;
  readonly navItemList?: readonly Option[] | null;
}
