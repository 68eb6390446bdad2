/** Ad slots of a screen. */
export const ZOVAdPlacementEnum = {
  TV_FLASH_1: 'tvflash1',
  TV_FLASH_2: 'tvflash2',
  INLINE: 'inline',
  FOOTER: 'footer',
  HEADER: 'header',
} as const;
/**
 * Union of the values, so `'footer'` is accepted but the key `'FOOTER'` isn't.
 */
export type ZOVAdPlacementEnum = (typeof ZOVAdPlacementEnum)[keyof typeof ZOVAdPlacementEnum];
