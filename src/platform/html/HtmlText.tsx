/*
 * Shows HTML as native views and texts. `readHtml` splits it into blocks and paragraphs; `Parts`
 * calls itself for nested blocks, and `Paragraph` draws the runs of text. On the way down, `text`
 * gathers the text styles of the surrounding blocks, while their box styles stay on each block's
 * own view.
 */
import { Fragment, useMemo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { openOutside } from '../linking/openOutside';
import { type Part, readHtml, type Run } from './paragraphs';

export type TagStyles = Readonly<Record<string, StyleProp<TextStyle>>>;

export interface HtmlTextProps {
  html: string;
  /** Applies to the whole text. */
  style?: StyleProp<TextStyle>;
  /** Styles by tag name, custom tags included. Bold text needs an entry, since its weight is a font of its own. */
  tagStyles?: TagStyles;
  /** Limit for each paragraph. */
  numberOfLines?: number | undefined;
  testID?: string | undefined;
}

/** Renders HTML text of the back-ends, such as product descriptions. */
export function HtmlText({ html, style, tagStyles, numberOfLines, testID }: HtmlTextProps) {
  const parts = useMemo(() => readHtml(html), [html]);
  // An entry of the caller replaces the plain one as a whole: `p: { color: 'red' }` also drops the
  // bottom margin of 8.
  const looks: TagStyles = { ...plainStyles, ...tagStyles };
  return (
    <View testID={testID}>
      <Parts parts={parts} text={StyleSheet.flatten(style) ?? {}} looks={looks} numberOfLines={numberOfLines} />
    </View>
  );
}

interface PartsProps {
  parts: readonly Part[];
  /**
   * Kept flat, so that each block can spread its own text styles over it.
   */
  text: TextStyle;
  looks: TagStyles;
  /** Tag of the surrounding list. */
  list?: string;
  numberOfLines?: number | undefined;
}

const Parts = ({ parts, text, looks, list, numberOfLines }: PartsProps) =>
  parts.map((part, at) => {
    // oxlint-disable react/no-array-index-key -- the text as a whole is replaced, never its parts
    if (!('tag' in part))
      return <Paragraph key={at} runs={part} text={text} looks={looks} numberOfLines={numberOfLines} />;
    const { tag, children } = part;
    // A tag without an entry gives two empty styles, so unknown blocks still show their content.
    const [ofText, ofBox] = divide(StyleSheet.flatten(looks[tag]));
    const content = (
      <Parts parts={children} text={{ ...text, ...ofText }} looks={looks} list={tag} numberOfLines={numberOfLines} />
    );
    if (tag !== 'li') {
      // `styles.last` comes after the tag's own style, so the last block loses even a
      // `marginBottom` set by the caller.
      return (
        <View
          key={at}
          role={/^h\d$/.test(tag) ? 'heading' : undefined}
          style={[ofBox, at === parts.length - 1 && styles.last]}
        >
          {content}
        </View>
      );
    }
    // The number is the position among the list's parts. White space between entries makes no
    // part, so the first `li` of an `ol` gets "1.".
    return (
      <View key={at} style={[styles.entry, ofBox]}>
        <Text style={text}>{list === 'ol' ? `${at + 1}.` : '•'}</Text>
        <View style={styles.fill}>{content}</View>
      </View>
    );
    // oxlint-enable react/no-array-index-key
  });

interface ParagraphProps extends Pick<PartsProps, 'text' | 'looks' | 'numberOfLines'> {
  runs: readonly Run[];
}

const Paragraph = ({ runs, text, looks, numberOfLines }: ParagraphProps) => (
  <Text numberOfLines={numberOfLines} style={text}>
    {runs.map(({ text: content, tags, href }, at) => {
      // The tags run from the outermost inwards, so where two set the same property the inner one
      // wins.
      const style = tags.map((tag) => looks[tag]);
      const key = `${at} ${content}`;
      // Other schemes and relative addresses such as `/help` aren't pressable; their text still
      // appears, styled by its tags.
      const isSafe = href && /^(https?:|mailto:|tel:)/i.test(href);
      if (isSafe) {
        return (
          <Text key={key} role="link" onPress={() => void openOutside(href)} style={style}>
            {content}
          </Text>
        );
      }
      return tags.length > 0 ? (
        <Text key={key} style={style}>
          {content}
        </Text>
      ) : (
        <Fragment key={key}>{content}</Fragment>
      );
    })}
  </Text>
);

const textProperty = /^(color|font|letter|line|text|writing)/;

/** Splits a style into text and view styles: on phones texts don't inherit from views. */
function divide(style: TextStyle | null | undefined): [TextStyle, ViewStyle] {
  // For example, `{ color: 'red', marginBottom: 8 }` gives the colour to the texts and the margin
  // to the view.
  const entries = Object.entries(style ?? {});
  return [
    Object.fromEntries(entries.filter(([name]) => textProperty.test(name))),
    Object.fromEntries(entries.filter(([name]) => !textProperty.test(name))),
  ];
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 8 },
  fill: { flex: 1 },
  last: { marginBottom: 0 },
});

/**
 * Cells share the width of their row evenly, since `th` and `td` both have `flex: 1`.
 */
const plainStyles: TagStyles = StyleSheet.create({
  h1: { marginBottom: 8 },
  h2: { marginBottom: 8 },
  h3: { marginBottom: 8 },
  th: { flex: 1 },
  td: { flex: 1 },
  tr: { flexDirection: 'row', gap: 8 },
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  a: { textDecorationLine: 'underline' },
  p: { marginBottom: 8 },
});
