import type { Area } from '../navigation/Area';
import { FilterProvider } from './FilterProvider';
import { SortProvider } from './SortProvider';

export const catalogue: Area = { providers: { FilterProvider, SortProvider } };
