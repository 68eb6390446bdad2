/*
 * Turns the look flags of a button into styles for its container, text, icons and spinner.
 * getButtonStyles settles type and size, then looks for a finished set in a cache shared by all
 * buttons; on a miss, build combines the measures of the size with the box and ink colours of the
 * brand. The caller's text style is added after the cache, on each call.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import type { ColorName } from '@/theme/styleVariables';

/**
 * The order is the priority when several flags are set.
 */
const types = ['primary', 'secondary', 'neutral'] as const;
type Type = (typeof types)[number];

/**
 * Listed by priority too: with `small` and `large` both set, large applies. `line` is the line
 * height of the text, and `iconBox` the width kept free on each side for an icon.
 */
const sizes = {
  xLarge: { height: 60, padding: 16, text: 18, line: 22, icon: 22, iconBox: 24, loader: 18 },
  large: { height: 48, padding: 16, text: 16, line: 19, icon: 20, iconBox: 22, loader: 16 },
  medium: { height: 40, padding: 16, text: 14, line: 16, icon: 18, iconBox: 19, loader: 14 },
  small: { height: 32, padding: 12, text: 14, line: 16, icon: 18, iconBox: 19, loader: 14 },
  xSmall: { height: 24, padding: 8, text: 14, line: 16, icon: 18, iconBox: 19, loader: 14 },
} as const;
type Size = keyof typeof sizes;
/**
 * Object.keys keeps the order in which the sizes are written, on which that priority rests.
 */
const sizeNames = Object.keys(sizes) as Size[];

/** The first type and the first size that are set apply; the defaults are primary and medium. */
export type ButtonLook = { readonly [Flag in Type | Size]?: boolean | undefined } & {
  /**
   * Fills a primary button, and colours outline and ink of a secondary one. Neutral and disabled
   * buttons ignore it.
   */
  readonly color?: ColorName | undefined;
  readonly disabled?: boolean | undefined;
  readonly textStyle?: StyleProp<TextStyle> | undefined;
};

const outline = (borderColor: string) => ({ borderWidth: 1, borderColor });
const raised = {
  shadowColor: '$shadowColorV2Colors',
  shadowOffset: { width: 2, height: 2 },
  shadowOpacity: 0.08,
  shadowRadius: 4,
  elevation: 2,
};
const white = { backgroundColor: '$secondaryBackgroundColor' };

// `ink` is the colour of text, icons and spinner.
const getEnabledStyle = (type: Type, color: string) =>
  brandSelect({
    ru: {
      primary: { box: { backgroundColor: color }, ink: '$tertiaryFontColor' },
      secondary: { box: outline(color), ink: color },
      neutral: { box: outline('$quartzColorV2Colors'), ink: '$primaryColorV2Colors' },
    },
    ke: {
      primary: { box: { backgroundColor: color, ...raised }, ink: '$tertiaryFontColor' },
      secondary: { box: { ...white, ...outline(color), ...raised }, ink: color },
      neutral: { box: { ...white, ...outline('$lightGrayV2Colors'), ...raised }, ink: '$leadV2Colors' },
    },
  })[type];

/**
 * The type matters only for the first brand, where secondary and neutral buttons keep an outline;
 * in the other, all types look the same.
 */
const getDisabledStyle = (type: Type) =>
  brandSelect({
    ru: {
      box: type === 'primary' ? { backgroundColor: '$quartzColorV2Colors' } : outline('$quartzColorV2Colors'),
      ink: '$ghostColorV2Colors',
    },
    ke: { box: { backgroundColor: '$silverV2Colors' }, ink: '$lightGrayV2Colors' },
  });

/**
 * The vertical padding is at most 8, and less where the line leaves less room. Medium has (40 -
 * 16) / 2 = 12 and so gets 8, while xSmall has (24 - 16) / 2 = 4 and gets 4. Without an outline, a
 * single line thus never pushes the box above its minimum height.
 */
function build(type: Type, sizeName: Size, color: string, isDisabled: boolean) {
  const size = sizes[sizeName];
  const { box, ink } = isDisabled ? getDisabledStyle(type) : getEnabledStyle(type, color);
  return createStyles(
    {
      container: {
        margin: 8,
        // Grows with large text.
        minHeight: size.height,
        paddingVertical: Math.min(8, (size.height - size.line) / 2),
        paddingHorizontal: size.padding,
        borderRadius: '$defaultBorderRadiusMediumV2Borders',
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        ...box,
      },
      text: { flexGrow: 1, flexShrink: 1, textAlign: 'center', fontSize: size.text, lineHeight: size.line, color: ink },
      icon: { fontSize: size.icon, color: ink },
      loader: { flexGrow: 1, height: size.loader, fontSize: size.loader, color: ink },
      iconBox: { width: size.iconBox, alignItems: 'center' },
    },
    // Keeps long texts on one line.
    { text: { fontSize: Math.min(size.text, 15) } },
  );
}

/**
 * Entries are never removed; there can be only as many as there are combinations of type, size and
 * colour in use.
 */
const built = new Map<string, ReturnType<typeof build>>();

/** Returns the styles of a button's parts, cached by look. */
export function getButtonStyles({
  color = '$primaryColorV2Colors',
  disabled = false,
  textStyle,
  ...flags
}: ButtonLook) {
  const type = types.find((name) => flags[name]) ?? 'primary';
  const size = sizeNames.find((name) => flags[name]) ?? 'medium';
  // Disabled looks don't depend on the colour, so they share one entry for each type and size.
  // Anything else that build comes to depend on must join this key, or buttons would get each
  // other's styles.
  const key = `${type} ${size} ${disabled ? '' : color}`;
  let styles = built.get(key);
  if (!styles) built.set(key, (styles = build(type, size, color, disabled)));
  // `textStyle` isn't part of the key, so it must not get into the cached object. The copy and the
  // array are new on each call.
  return { ...styles, text: [styles.text, textStyle] };
}
