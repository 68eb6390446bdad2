/*
 * An empty table, which adds no keys to the shop's texts.
 */
import type { Texts } from '../../Texts';

export const orderTracking: Texts = {};
