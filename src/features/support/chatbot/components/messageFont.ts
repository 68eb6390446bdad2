import { brandSelect } from '@/core/brand';

/** How each brand writes in the chat. */
export const messageFont = brandSelect({
  ru: { fontFamily: '$primaryFontMediumV2Fonts', color: '$gunPowderV2Colors' },
  ke: { fontFamily: '$primaryFontRegularV2Fonts', color: '$leadV2Colors' },
} as const);
