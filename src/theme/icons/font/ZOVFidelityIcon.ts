import { createIconSet } from './createIconSet';
import selection from './selection.json';

/** An icon of the loyalty font, by its name there: "star" is the star of the points currency. */
export const ZOVFidelityIcon = createIconSet(selection);
