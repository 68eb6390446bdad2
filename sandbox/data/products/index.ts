import { adega } from './adega.ts';
import { bebidas } from './bebidas.ts';
import { frios } from './frios.ts';
import { hortifruti } from './hortifruti.ts';
import { mercearia } from './mercearia.ts';
import type { CategoryData } from './row.ts';

/** Everything the group sells, in the order of the shop's home. */
export const categories: readonly CategoryData[] = [hortifruti, frios, mercearia, bebidas, adega];
