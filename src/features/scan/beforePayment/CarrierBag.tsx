/*
 * Supplies the picture of a bag for the brand of the build: an icon for ru and a vector drawing
 * for ke. Both take their size from the same grid.
 */
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { brandSelect } from '@/environments/brand';
import { type Drawing, drawing } from '@/platform/vector/drawing';

/**
 * Width and height of the drawing, in the units of its markup. The circle fits them exactly: twice
 * its radius of 66.5 is 133, and its lowest point is 86.5 + 66.5 = 153. Changing the grid alone
 * would cut or shift the picture.
 */
const GRID = [133, 153] as const;

const kelmarBag = drawing(() => ({
  grid: GRID,
  markup:
    '<circle cx="66.5" cy="86.5" r="66.5" fill="#FFE4E4"/><path d="M34 10a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4V24c0 9 7 15 16.5 15S83 33 83 24V10a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4V34c0 8 3 13 5.5 20c3 8.5 4.5 17 4.5 27V135a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8V81c0-10 1.5-18.5 4.5-27C31 47 34 42 34 34Z" fill="#fff" stroke="#9E0031" stroke-width="4" stroke-linejoin="round"/><path d="M42 16V37c0 10-5.5 15-7 27M91 16V37c0 10 5.5 15 7 27M36 133.5H97" fill="none" stroke="#9E0031" stroke-width="2.5" stroke-linecap="round" opacity=".35"/><g transform="translate(42 118) scale(.6)" fill="#D20041"><g transform="skewX(-10)"><rect y="-84" width="22" height="84" rx="8"/><path d="M30.500-44C31.500-70 50-82.500 78-82.500C79-56 59.500-41 30.500-44Z" stroke="#D20041" stroke-width="3" stroke-linejoin="round"/><path d="M30.500-37C61.500-40 83-27 84-1.500C53-1.500 32-12 30.500-37Z" stroke="#D20041" stroke-width="3" stroke-linejoin="round"/></g></g>',
}));
/**
 * The icon has a single size, so it takes the grid's height of 153.
 */
const ruvenaBag: Drawing = () => <ZOVIcon name="plastic-bag" size={GRID[1]} />;

/** A disposable bag of the build's brand. */
export const CarrierBag = brandSelect({ ru: ruvenaBag, ke: kelmarBag });
