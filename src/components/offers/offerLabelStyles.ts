/*
 * Holds one style table for offer labels and prices, with a common part and additions for the two
 * brands. Sizes and spacing shared by both brands stand in the common part, while most display
 * fonts and some sizes come from the brand. Both parts use the same entry names, so a component
 * can pick a style without asking for the brand.
 */
import { withTheme } from '@/theme/withTheme';

/**
 * These fragments are spread into the entries below. `as const` keeps each font name a literal
 * type instead of a plain string.
 */
const semiBold = { fontFamily: '$primaryFontSemiBoldV2Fonts' } as const;
const medium = { fontFamily: '$primaryFontMediumV2Fonts' } as const;
const bold = { fontFamily: '$primaryFontBoldV2Fonts' } as const;
/**
 * Used only by `ke`, often where `ru` takes `extraBold`: `packNumber` is black at 20 in one and
 * extra bold at 18 in the other.
 */
const black = { fontFamily: '$primaryFontBlackV2Fonts' } as const;
const extraBold = { fontFamily: '$MontserratExtraBoldV2Fonts' } as const;
/**
 * Used only by `ru`, for captions and the words of a rule.
 */
const montserrat = { fontFamily: '$MontserratSemiBoldV2Fonts' } as const;

/**
 * No brand entry repeats a property of its common entry, so the two add up without overriding each
 * other; keep that in mind when moving a property. `unitDiscount` and `absolute` are empty in the
 * common part because they are styled wholly by the brands. `longPrice` differs from `newPrice`
 * only in its letters, 14 instead of 16; the equal line height keeps both lines equally tall. In
 * `ke`, `absolute` doesn't shrink, which leaves the wrapping to its caption.
 */
export const offerLabelStyles = withTheme(
  {
    label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginHorizontal: 4 },
    column: { flexShrink: 1 },
    row: { flexDirection: 'row' },

    value: { ...bold, fontSize: 28, marginRight: 8 },
    caption: { fontSize: 20, flexShrink: 1 },
    word: { ...semiBold, fontSize: 16, marginRight: 4 },
    smallWord: { ...bold, fontSize: 10, lineHeight: 16, marginRight: 4 },
    tinyWord: bold,
    packNumber: { marginRight: 4 },
    unitPrice: { ...medium, fontSize: 12, color: '$darkGrayV2Colors' },
    unitPercent: { fontSize: 18, marginRight: 4 },
    discountOnUnit: { ...semiBold, flexShrink: 1 },
    unitDiscount: {},
    absolute: {},
    absoluteCaption: { flexShrink: 1 },

    rule: { ...medium, fontSize: 14, color: '$darkGrayV2Colors' },
    rulePercent: { marginRight: 4 },
    ruleWord: { fontSize: 16, flexShrink: 1 },
    packPrice: { fontSize: 16, marginHorizontal: 4 },

    wholesale: { flexShrink: 1, marginBottom: 6 },
    wholesaleMain: { ...bold, fontSize: 16, lineHeight: 16 },
    wholesaleSecondary: { ...bold, fontSize: 14, lineHeight: 17 },

    prices: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      flexGrow: 1,
      flexShrink: 1,
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    verticalPrices: { flexShrink: 1, alignItems: 'flex-start' },
    oldPrice: { flexDirection: 'row', marginRight: 5 },
    oldPriceText: { fontSize: 12, lineHeight: 16, color: '$mediumGrayV2Colors' },
    struck: { textDecorationLine: 'line-through' },
    newPrice: { ...bold, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
    longPrice: { ...bold, fontSize: 14, lineHeight: 24, color: '$leadV2Colors' },
  },
  {
    ru: {
      row: { alignItems: 'center' },
      caption: montserrat,
      tinyWord: { fontSize: 10, lineHeight: 10 },
      packNumber: { ...extraBold, fontSize: 18 },
      unitPercent: extraBold,
      discountOnUnit: { fontSize: 16 },
      unitDiscount: { ...bold, fontSize: 14 },
      absolute: { ...bold, fontSize: 28, marginRight: 8 },
      absoluteCaption: { ...montserrat, fontSize: 20 },
      rulePercent: { ...extraBold, fontSize: 16 },
      ruleWord: montserrat,
      packPrice: extraBold,
    },
    ke: {
      // Aligns texts of different sizes on one baseline.
      row: { alignItems: 'baseline' },
      caption: bold,
      tinyWord: { fontSize: 12, lineHeight: 12 },
      packNumber: { ...black, fontSize: 20 },
      unitPercent: black,
      discountOnUnit: { fontSize: 14, letterSpacing: -0.3 },
      unitDiscount: { ...black, fontSize: 16 },
      absolute: { ...black, flexShrink: 0, fontSize: 24, letterSpacing: -0.7 },
      // Wraps to two lines on narrow cards.
      absoluteCaption: { ...bold, fontSize: 16, lineHeight: 18, marginLeft: 4, letterSpacing: -0.4 },
      rulePercent: { ...black, fontSize: 20 },
      ruleWord: medium,
      packPrice: black,
    },
  },
);
