import { brandSelect } from '@/core/brand';
import { sheet } from '@/theme/sheet';

// On a narrow phone the box and its margin are wider than the screen; centred, it still has the same room on both sides.
const box = {
  flexShrink: 1,
  alignSelf: 'center',
  maxWidth: 480,
  margin: 20,
  borderRadius: '$defaultBorderRadius',
  backgroundColor: '$secondaryBackgroundColor',
} as const;

export const defaultStyles = sheet({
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
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 20, paddingHorizontal: 8 },
  actionText: { fontSize: 20, color: '$primaryColor', textAlign: 'center' },
  divider: { width: 1, backgroundColor: '$defaultBorderColor' },
});

export type AlertStyles = typeof defaultStyles;

export const v4Styles: AlertStyles = sheet(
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
    // With the buttons' own margin, they begin where the text does.
    actions: { flexDirection: 'row', justifyContent: 'space-around', paddingHorizontal: 16 },
    action: { flex: 1, marginBottom: 20 },
    actionText: {},
    divider: {},
  },
  { actions: { paddingHorizontal: 12 } },
);
