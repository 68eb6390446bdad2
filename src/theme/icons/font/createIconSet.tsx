import { Text, type TextProps } from 'react-native';

/** The glyph table of an icon font, as the IcoMoon tool writes it; only what drawing needs. */
export interface GlyphTable {
  icons: readonly { properties: { name: string; code: number } }[];
  preferences: { fontPref: { metadata: { fontFamily: string } } };
}

export interface GlyphProps extends Omit<TextProps, 'children'> {
  name: string;
}

/** A component that draws the font's glyphs as text: the text's style is the icon's colour and size. */
export function createIconSet({ icons, preferences }: GlyphTable) {
  const { fontFamily } = preferences.fontPref.metadata;
  const characters = new Map(icons.map(({ properties: { name, code } }) => [name, String.fromCodePoint(code)]));
  const own = { fontFamily, fontSize: 24 };

  return function Glyph({ name, style, ...props }: GlyphProps) {
    // A screen reader would stumble over the character itself.
    const hidden = !props.accessibilityLabel && !props['aria-label'];
    return (
      <Text aria-hidden={hidden} {...props} style={[own, style]}>
        {characters.get(name)}
      </Text>
    );
  };
}
