import { createProvider } from '../providers/createProvider';

export interface SortType {
  readonly name: string;
  readonly value: string;
}

export interface Sorting {
  sortType: SortType;
  setSortType(type: SortType): void;
  cleanSort(): void;
}

export const [SortProvider, useSort] = createProvider((): Partial<Sorting> => ({}));
