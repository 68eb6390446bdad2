/*
 * Turns each HTML text into blocks with the rich text parser and draws every block as a paragraph
 * of styled runs, or as an empty view for a line break. The looks of the tags are merged from the
 * defaults and the caller's styles before the runs are mapped to them.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { parseRichText, type RichTextTag } from './parseRichText';
import { ZOVTextBlock } from './ZOVTextBlock';

type TagStyles = { readonly [Tag in RichTextTag]?: StyleProp<TextStyle> };

export interface ZOVHTMLTextBlockProps {
  /** HTML texts with one block tag each, such as `<p>Retire em <b>duas horas</b></p>`. */
  elements: readonly string[];
  /** Replaces the default style of each given tag. */
  style?: TagStyles | undefined;
  /**
   * Text in front of each list entry, followed by a space; a dash if no config is given.
   */
  config?: { readonly liDecorator: string } | undefined;
}

/** Short texts with simple markup, as used in the remote configuration. */
export const ZOVHTMLTextBlock = ({ elements, style, config = { liDecorator: '-' } }: ZOVHTMLTextBlockProps) =>
  elements.map((element, at) => (
    // oxlint-disable-next-line react/no-array-index-key -- the same text may come twice
    <Element key={at} element={element} style={style} decorator={config.liDecorator} />
  ));

interface ElementProps {
  element: string;
  style: TagStyles | undefined;
  decorator: string;
}

/**
 * Parses again only when a prop changes. `style` is compared by identity, so a new object in each
 * render defeats this.
 */
const Element = memo(function Element({ element, style, decorator }: ElementProps) {
  // Merges by tag, not by property: a `b` of `{ color: 'red' }` loses the default bold family.
  const look: TagStyles = { ...ownLook(), ...style };
  return parseRichText(element).map(({ tag, runs }, at) => {
    const key = `${at} ${tag}`;
    if (tag === 'br') return <View key={key} style={look.br} />;
    const isEntry = tag === 'li';
    // An inline tag brings its own look. A plain run repeats the look of its block, except in list
    // entries, where only the container has it.
    const texts = runs.map((run) => ({ textKey: run.text, style: run.tag ? look[run.tag] : !isEntry && look[tag] }));
    return (
      <ZOVTextBlock
        key={key}
        v4
        texts={isEntry ? [{ textKey: `${decorator} ` }, ...texts] : texts}
        textContainerStyle={look[tag]}
        textContainerProps={tag === 'h1' ? heading : undefined}
      />
    );
  });
});

const heading = { accessibilityRole: 'header' } as const;

/**
 * A function, because `styles` is declared further down and can't be read yet while the module
 * loads.
 */
const ownLook = (): TagStyles => ({ b: styles.b, h1: styles.h1, a: styles.a, br: styles.br });

const styles = createStyles({
  b: { fontFamily: '$primaryFontBoldV2Fonts' },
  h1: { fontFamily: '$primaryFontBoldV2Fonts', fontSize: 18 },
  a: { color: '$primaryColorV2Colors' },
  br: { height: 18 },
});
