/*
 * Collects the other brand's icons from its glyph sets, art and logos, plus one icon borrowed from
 * the common list, and the folder's index re-exports the table as brandIconList.
 */
import { joinTables } from '@/utils/joinTables';

import { commonIconList } from '../common/commonIconList';
import { glyphs } from '../glyphs';
import { art } from './art';
import { family } from './family';
import { logos } from './logos';
import { own } from './own';

/**
 * 'holder-cart' has no drawing of its own in this brand's art: it takes cart3 from the common
 * list, so an edit to cart3 shows up here too.
 */
export const ruIconList = joinTables(glyphs(family), glyphs(own), art, logos, {
  'holder-cart': commonIconList.cart3,
});
