import { brandSelect } from '@/environments/brand';

/** Font and colour of the messages in each brand. */
export const messageFont = brandSelect({
  ru: { fontFamily: '$primaryFontMediumV2Fonts', color: '$gunPowderV2Colors' },
  ke: { fontFamily: '$primaryFontRegularV2Fonts', color: '$leadV2Colors' },
} as const);
