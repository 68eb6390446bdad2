/** Variants of the loyalty programme's star. */
export const ZOVStarTypeEnum = {
  ICON: 'ICON_STAR',
  STAR: 'STAR',
  DISABLED: 'STAR_DISABLED',
  CHECKED: 'STAR_CHECKED',
  CHECKED_FILLED: 'STAR_CHECKED_FILLED',
  SVG: 'STAR_WITH_BORDER',
} as const;
/**
 * Union of the values, which cannot be derived from the keys: `SVG` stands for `STAR_WITH_BORDER`.
 */
export type ZOVStarTypeEnum = (typeof ZOVStarTypeEnum)[keyof typeof ZOVStarTypeEnum];
