import type { RootState } from '@/core/state';

/** Settings for the search service. */
interface SearchSettings {
  readonly soldByFilter?: { readonly id: string; readonly value1P?: string; readonly value3P?: string };
  /** Filters that every search contains, in the grocery store of "ru" and in the wine store. */
  readonly filterDepartmentRU?: string;
  readonly filterDepartmentAdega?: string;
  /** Filters that aren't offered to customers. */
  readonly filterIdBlockList?: readonly string[];
  readonly blockedFilterAdega?: string;
  readonly discountFilter?: string;
  readonly categoryFilter?: string;
}

declare module '@/core/appSettings/types' {
  interface EcommerceSettings {
    readonly searchLinx?: SearchSettings;
  }
}

const unknown: SearchSettings = {};

export const selectSearchSettings = ({ appSettings }: RootState) =>
  appSettings.settings?.ecommerce?.searchLinx ?? unknown;

export const selectSearch = (state: RootState) => state.search;
