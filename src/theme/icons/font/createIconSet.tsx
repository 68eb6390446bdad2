import { Text, type TextProps } from 'react-native';

/** Glyph table of an icon font in IcoMoon's format, reduced to the fields in use. */
export interface GlyphTable {
  icons: readonly { properties: { name: string; code: number } }[];
  preferences: { fontPref: { metadata: { fontFamily: string } } };
}

export interface GlyphProps extends Omit<TextProps, 'children'> {
  name: string;
}

/** Creates a component that renders the font's glyphs as text. The text style sets the icon's colour and size. */
export function createIconSet({ icons, preferences }: GlyphTable) {
  const { fontFamily } = preferences.fontPref.metadata;
  const characters = new Map(icons.map(({ properties: { name, code } }) => [name, String.fromCodePoint(code)]));
  const own = { fontFamily, fontSize: 24 };

  return function Glyph({ name, style, ...props }: GlyphProps) {
    // Without a label the icon is decorative, and a screen reader would read out its character.
    const hidden = !props.accessibilityLabel && !props['aria-label'];
    return (
      <Text aria-hidden={hidden} allowFontScaling={false} {...props} style={[own, style]}>
        {characters.get(name)}
      </Text>
    );
  };
}
