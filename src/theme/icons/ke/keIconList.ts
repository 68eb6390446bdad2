/*
 * Collects one brand's icons into a single table from two glyph sets, the art and the logos, which
 * the folder's index re-exports as brandIconList, the name ru's index uses too.
 */
import { joinTables } from '@/utils/joinTables';

import { glyphs } from '../glyphs';
import { art } from './art';
import { family } from './family';
import { logos } from './logos';
import { own } from './own';

/**
 * The extra `brand` entry points at the value logos holds under 'brand-with-label', so changing
 * that logo changes this icon as well.
 */
export const keIconList = joinTables(glyphs(family), glyphs(own), art, logos, { brand: logos['brand-with-label'] });
