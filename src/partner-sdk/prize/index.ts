import type { Area } from '../navigation/Area';
import { ProductDetailProvider } from './ProductDetailProvider';

export const prize: Area = { providers: { ProductDetailProvider } };
