import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';

import { sheet } from '@/theme/sheet';

import { ZOVText } from './ZOVText';

/** Splits a sentence so that each tagged run is a piece of its own. */
export const tagRegex = /(<[^>]+>.*?<\/[^>]+>)/;

type TagStyles = Readonly<Record<string, StyleProp<TextStyle>>>;

interface Look {
  readonly styles: TagStyles;
  /** Stands before each list item. */
  readonly liDecorator: string;
}

export interface ZOVHTMLTextBlockProps {
  /** Each holds one tagged element: `p`, `b`, `h1`, `a`, `li` or `br`. */
  elements: readonly string[];
  /** By tag; an entry takes the place of the tag's own style. */
  style?: TagStyles;
  config?: { readonly liDecorator?: string };
}

/** A short text in a little HTML, as the remote settings bring it. */
export function ZOVHTMLTextBlock({ elements, style, config }: ZOVHTMLTextBlockProps) {
  const look = { styles: { ...tagStyles, ...style }, liDecorator: config?.liDecorator ?? '-' };
  return elements.map((element, at) => <Element key={`${at} ${element}`} text={element} look={look} />);
}

function parse(text: string) {
  const [start, end] = [text.indexOf('<'), text.indexOf('>')];
  if (start < 0 || end < start) return { tag: 'p', content: text };
  const tag = text.slice(start + 1, end).replace('/', '');
  const rest = text.slice(end + 1);
  const close = rest.indexOf(`</${tag}`);
  return { tag, content: close < 0 ? rest : rest.slice(0, close) };
}

function Element({ text, look }: { readonly text: string; readonly look: Look }): ReactNode {
  const { tag, content } = parse(text);
  const style = look.styles[tag];
  if (tag === 'br') return <View style={style} />;
  if (tag === 'b' || tag === 'a') return <ZOVText v4 textKey={content} style={style} />;
  if (tag === 'h1') return <ZOVText v4 accessibilityRole="header" textKey={content} style={style} />;
  if (tag !== 'li') {
    return (
      <Text>
        <Pieces text={content} look={look} style={look.styles.p} />
      </Text>
    );
  }
  return (
    <Text style={style}>
      <ZOVText v4 textKey={`${look.liDecorator} `} />
      <Pieces text={content} look={look} />
    </Text>
  );
}

interface PiecesProps {
  readonly text: string;
  readonly look: Look;
  readonly style?: StyleProp<TextStyle>;
}

const Pieces = ({ text, look, style }: PiecesProps) =>
  text
    .split(tagRegex)
    .map((piece, at) =>
      piece.includes('<') ? (
        <Element key={`${at} ${piece}`} text={piece} look={look} />
      ) : (
        piece && <ZOVText key={`${at} ${piece}`} v4 textKey={piece} style={style} />
      ),
    );

const tagStyles = sheet({
  p: {},
  li: {},
  b: { fontFamily: '$primaryFontBoldV2Fonts' },
  h1: { fontSize: 18, fontFamily: '$primaryFontBoldV2Fonts' },
  a: { color: '$primaryColorV2Colors' },
  br: { height: 18 },
}) as TagStyles;
