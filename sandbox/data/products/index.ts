import { adega } from './adega.ts';
import { bebidas } from './bebidas.ts';
import { carnes } from './carnes.ts';
import { congelados } from './congelados.ts';
import { doces } from './doces.ts';
import { eletro } from './eletro.ts';
import { frios } from './frios.ts';
import { higiene } from './higiene.ts';
import { hortifruti } from './hortifruti.ts';
import { limpeza } from './limpeza.ts';
import { mercearia } from './mercearia.ts';
import { padaria } from './padaria.ts';
import { pet } from './pet.ts';
import { rotisserie } from './rotisserie.ts';
import type { CategoryData } from './row.ts';

/** All products, in the order of the shop's home. */
export const categories: readonly CategoryData[] = [
  hortifruti,
  carnes,
  frios,
  padaria,
  mercearia,
  doces,
  bebidas,
  adega,
  congelados,
  limpeza,
  higiene,
  pet,
  eletro,
  rotisserie,
];
