/*
 * Resolves a text key and its parameters, then shows the result with the font, case and alignment
 * that the flags select. A second version of the text is prepared for screen readers, from the
 * label if there is one. Phones receive that version as a label. On the web it is used only if it
 * differs from the visible text: as `aria-label` for elements with a role, otherwise as invisible
 * text beside the visible one, which is then hidden from screen readers.
 */
import type { Ref } from 'react';
import { type HostInstance, Platform, type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';

import { ZOVImportantForAccessibilityEnum } from '@/core/enums/ZOVImportantForAccessibilityEnum';
import { getText, type KeyOrText, type TextParams } from '@/core/getText';
import { maxLines } from '@/platform/screen/maxLines';
import { createStyles } from '@/theme/createStyles';

import { spokenText } from './spokenText';

export interface ZOVTextProps<K = string> extends Omit<TextProps, 'children' | 'style' | 'accessibilityLabel'> {
  /** Text key or text. */
  textKey?: KeyOrText<K> | number | null | undefined;
  /**
   * Fills the placeholders of both the text and the accessibility label.
   */
  textParams?: TextParams | undefined;
  /** Uses the newer theme, in which each weight is a font family of its own. */
  v4?: boolean | undefined;
  /**
   * Weight flags don't add up: if several are set, one wins by a fixed order.
   */
  bold?: boolean | undefined;
  semiBold?: boolean | undefined;
  medium?: boolean | undefined;
  light?: boolean | undefined;
  black?: boolean | undefined;
  /**
   * Has an effect only together with `v4`.
   */
  italic?: boolean | undefined;
  uppercase?: boolean | undefined;
  /**
   * Wins over `uppercase`.
   */
  lowercase?: boolean | undefined;
  underline?: boolean | undefined;
  center?: boolean | undefined;
  /**
   * Wins over `center`.
   */
  right?: boolean | undefined;
  /**
   * Applied last, so it overrides whatever the flags set.
   */
  style?: StyleProp<TextStyle> | undefined;
  getRef?: Ref<HostInstance> | undefined;
  /**
   * Text key or text to be read instead of the visible one.
   */
  accessibilityLabel?: string | undefined;
  /** Whether this is the title of the whole page instead of a section. */
  isPageTitle?: boolean | undefined;
}

const IS_WEB = Platform.OS === 'web';

/**
 * Makes texts comparable that differ only in white space, which needs no separate label.
 */
const withSingleSpaces = (text: string) => text.replace(/\s+/g, ' ').trim();

export function ZOVText<const K extends string>({
  textKey,
  textParams,
  v4,
  bold,
  semiBold,
  medium,
  light,
  black,
  italic,
  uppercase,
  lowercase,
  underline,
  center,
  right,
  style,
  getRef,
  accessible = true,
  accessibilityLabel,
  accessibilityRole = 'text',
  isPageTitle = false,
  importantForAccessibility = ZOVImportantForAccessibilityEnum.YES,
  ...others
}: ZOVTextProps<K>) {
  const text = getText(textKey, textParams);
  // Falls back to the visible text if the label is empty. A text that isn't accessible has nothing
  // to be spoken.
  const spoken = accessible ? spokenText(getText(accessibilityLabel, textParams) || text) : '';
  // The first match wins, and the order isn't by thickness: `light` beats `medium`, and `semiBold`
  // beats `bold`.
  const weight = black
    ? 'black'
    : light
      ? 'light'
      : medium
        ? 'medium'
        : semiBold
          ? 'semiBold'
          : bold
            ? 'bold'
            : 'regular';
  const face = v4 ? (italic ? italics : families)[weight] : weights[weight];
  // The prefix covers both `no` and `no-hide-descendants`.
  const isHidden = !accessible || importantForAccessibility.startsWith('no');
  // Browsers read the text itself and ignore labels of elements without a role, which need hidden text instead.
  const label = IS_WEB && !isHidden && withSingleSpaces(spoken) !== withSingleSpaces(text) ? spoken : '';
  // `text` is the default and counts as no role, so a differing label then goes into the hidden
  // text instead of `aria-label`.
  const hasRole = accessibilityRole !== 'text';

  // The remaining props come first, so they can't override the accessibility props, line limit and
  // ref set after them. On the web, a header that isn't the page title gets level 2, which leaves
  // level 1 to the page title.
  return (
    <Text
      {...others}
      {...(IS_WEB
        ? {
            'aria-hidden': isHidden || undefined,
            'aria-label': (hasRole && label) || undefined,
            'aria-level': accessibilityRole === 'header' && !isPageTitle ? 2 : undefined,
          }
        : { accessible, accessibilityLabel: spoken, importantForAccessibility })}
      accessibilityRole={accessibilityRole}
      numberOfLines={maxLines(others)}
      ref={getRef}
      style={[
        styles.text,
        lowercase ? styles.lowercase : uppercase && styles.uppercase,
        underline && styles.underline,
        right ? styles.right : center && styles.center,
        face,
        style,
      ]}
    >
      {label && !hasRole ? (
        <>
          <Text aria-hidden>{text}</Text>
          <Text style={styles.spoken}>{label}</Text>
        </>
      ) : (
        text
      )}
    </Text>
  );
}

/**
 * `spoken` stays rendered at one pixel and without opacity, since `display: 'none'` would hide it
 * from screen readers too. It also can't be selected along with the visible text.
 */
const styles = createStyles({
  text: { color: '$primaryFontColor', fontFamily: '$primaryFont', fontSize: 16 },
  uppercase: { textTransform: 'uppercase' },
  lowercase: { textTransform: 'lowercase' },
  underline: { textDecorationLine: 'underline' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
  spoken: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0, userSelect: 'none' },
});

// Uses the font's own bold face, a separate family on phones, since the system would otherwise thicken the regular one.
const weights = createStyles({
  regular: {},
  bold: { fontFamily: '$quaternaryFont', fontWeight: 'bold' },
  semiBold: { fontFamily: '$quaternaryFont', fontWeight: '600' },
  medium: { fontFamily: '$tertiaryFont', fontWeight: '500' },
  light: { fontWeight: '300' },
  black: { fontFamily: '$quaternaryFont', fontWeight: '900' },
});

/**
 * Here the family alone carries the weight. The keys must stay the same as in `weights` and
 * `italics`, since one weight name indexes all three.
 */
const families = createStyles({
  regular: { fontFamily: '$primaryFontRegularV2Fonts' },
  bold: { fontFamily: '$primaryFontBoldV2Fonts' },
  semiBold: { fontFamily: '$primaryFontSemiBoldV2Fonts' },
  medium: { fontFamily: '$primaryFontMediumV2Fonts' },
  light: { fontFamily: '$primaryFontLightV2Fonts' },
  black: { fontFamily: '$primaryFontBlackV2Fonts' },
});

/**
 * Each italic is a family too, so no `fontStyle` is set.
 */
const italics = createStyles({
  regular: { fontFamily: '$primaryFontRegularItalicV2Fonts' },
  bold: { fontFamily: '$primaryFontBoldItalicV2Fonts' },
  semiBold: { fontFamily: '$primaryFontSemiBoldItalicV2Fonts' },
  medium: { fontFamily: '$primaryFontMediumItalicV2Fonts' },
  light: { fontFamily: '$primaryFontLightItalicV2Fonts' },
  black: { fontFamily: '$primaryFontBlackItalicV2Fonts' },
});
