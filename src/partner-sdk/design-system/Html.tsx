/*
 * Hands HTML to HtmlText with the theme's body style as the base. The caller's `style` comes after
 * the base and so overrides it.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { HtmlText, type TagStyles } from '@/platform/html/HtmlText';

import { letters } from './letters';
import { OrbyThemeDefault } from './theme';

interface HtmlProps {
  readonly html: string;
  readonly style?: StyleProp<TextStyle>;
}

/** Renders HTML from the back-end in the programme's fonts. */
export const Html = ({ html, style }: HtmlProps) => <HtmlText html={html} style={[base, style]} tagStyles={boldTags} />;

const { colorsOrby, fontsOrby } = OrbyThemeDefault;
const base: TextStyle = { ...letters('body1'), fontFamily: fontsOrby.regular, color: colorsOrby.greys.grey8 };
/**
 * Bold is a font family of its own, so these tags change the family, not the weight.
 */
const bold: TextStyle = { fontFamily: fontsOrby.bold };
const boldTags: TagStyles = { b: bold, strong: bold, th: bold, h1: bold, h2: bold, h3: bold };
