/*
 * Builds the icon table shared by both brands by joining two sets of one-colour glyphs with the
 * ready-made art, then adds one more name for a drawing that is already there.
 */
import { joinTables } from '@/utils/joinTables';

import { glyphs } from '../glyphs';
import { art } from './art';
import { family } from './family';
import { own } from './own';

/**
 * Kept in a variable because the alias below must reuse the very same component. A second call of
 * glyphs(own) would create new functions, and the identity check in the brand test would fail.
 */
const lines = glyphs(own);

/**
 * Where two tables share a name, the later one wins, so the order of the arguments matters.
 */
export const commonIconList = joinTables(glyphs(family), lines, art, {
  'telvo-delivery-modality': lines['scooter-delivery'],
});
