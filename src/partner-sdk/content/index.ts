/*
 * Contributes the product options provider to the app's content area.
 */
import type { Area } from '../navigation/Area';
import { ProductOptionsProvider } from './ProductOptionsProvider';

export const content: Area = { providers: { ProductOptionsProvider } };
