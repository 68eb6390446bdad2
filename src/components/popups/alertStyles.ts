/*
 * Holds two looks for alerts, `defaultStyles` and `v4Styles`, built on one shared `box`. Both have
 * the same keys, so a component can take either object without checking which one it got.
 */
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';

// Centred, since on narrow phones the box with its margin is wider than the screen.
const box = {
  flexShrink: 1,
  alignSelf: 'center',
  maxWidth: 480,
  margin: 20,
  borderRadius: '$defaultBorderRadius',
  backgroundColor: '$secondaryBackgroundColor',
} as const;

/**
 * Here the actions are set off by a line above them and by a `divider` one point wide, both in the
 * default border colour.
 */
export const defaultStyles = createStyles({
  box,
  body: { padding: 20 },
  title: { fontSize: 20, fontFamily: '$tertiaryFont', color: '$primaryFontColor' },
  text: { fontSize: 18, lineHeight: 24, paddingTop: 10 },
  actions: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    borderTopWidth: 1,
    borderTopColor: '$defaultBorderColor',
  },
  action: { alignItems: 'center', justifyContent: 'center', paddingVertical: 20, paddingHorizontal: 8 },
  actionText: { fontSize: 20, color: '$primaryColor', textAlign: 'center' },
  divider: { width: 1, backgroundColor: '$defaultBorderColor' },
});

/**
 * Derived from the default look, so a key added there has to be added to `v4Styles` too before the
 * code compiles.
 */
export type AlertStyles = typeof defaultStyles;

/**
 * `actionText` and `divider` are empty because `AlertStyles` demands the keys, although this look
 * sets nothing for them. Font and colour of the title differ by brand; for the text only the
 * colour does.
 */
export const v4Styles: AlertStyles = createStyles(
  {
    box,
    body: { padding: 24 },
    title: {
      fontSize: 14,
      lineHeight: 24,
      marginBottom: 10,
      textAlign: 'left',
      ...brandSelect({
        ru: { fontFamily: '$MontserratSemiBoldV2Fonts', letterSpacing: -0.1, color: '$leadV2Colors' },
        ke: { fontFamily: '$primaryFontBoldV2Fonts', letterSpacing: 0.1, color: '$darkGrayV2Colors' },
      }),
    },
    text: {
      fontSize: 14,
      lineHeight: 20,
      fontFamily: '$primaryFontRegularV2Fonts',
      textAlign: 'left',
      color: brandSelect({ ru: '$leadV2Colors', ke: '$darkGrayV2Colors' }),
    },
    // Together with the buttons' own margin, this aligns them with the text.
    actions: { flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: 16 },
    // Keeps the words of two buttons side by side whole.
    action: { marginBottom: 20, paddingHorizontal: 8 },
    actionText: {},
    divider: {},
  },
  { actions: { paddingHorizontal: 12 } },
);
