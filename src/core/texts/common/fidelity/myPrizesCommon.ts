/*
 * An empty table that still type-checks, because Texts requires no particular key.
 */
import type { Texts } from '../../Texts';

export const myPrizesCommon = {} satisfies Texts;
