/*
 * Exports `alone` as an `Area` without entries of its own.
 */
import type { Area } from '../navigation/Area';

export const alone: Area = {};
