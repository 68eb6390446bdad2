import { createIconSet } from './createIconSet';
import selection from './selection.json';

/** Icons of the loyalty font, by their name there. "star" is the star of the points currency. */
export const ZOVFidelityIcon = createIconSet(selection);
