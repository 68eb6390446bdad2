import { Parser } from 'htmlparser2';

const inlineTags = ['b', 'a'] as const;
const blockTags = ['p', 'h1', 'li', 'br'] as const;
/** Tags whose content is hidden. */
const hiddenTags = ['script', 'style'] as const;

export type RichTextTag = (typeof inlineTags | typeof blockTags)[number];

/** Paragraph, heading or list entry: runs of text, some of them with an inline tag. */
export interface RichTextBlock {
  readonly tag: (typeof blockTags)[number];
  readonly runs: { text: string; readonly tag: (typeof inlineTags)[number] | undefined }[];
}

const isOneOf =
  <T extends string>(tags: readonly T[]) =>
  (tag: string | undefined): tag is T =>
    (tags as readonly unknown[]).includes(tag);
const [isInline, isBlock, isHidden] = [isOneOf(inlineTags), isOneOf(blockTags), isOneOf(hiddenTags)];

const MOST_NESTED = 50;

/** Whether the text ends in an unclosed tag, which the parser would drop together with the text after it. */
function hasUnclosedTag(text: string) {
  const start = text.lastIndexOf('<');
  return start >= 0 && /[a-z/!?]/i.test(text.charAt(start + 1)) && !text.includes('>', start);
}

/**
 * Parses a short text with simple tags from the back-end. It never runs or loads anything: unknown tags and tags with
 * attributes are reduced to their text. Text without valid markup becomes one plain paragraph.
 */
export function parseRichText(text: string): RichTextBlock[] {
  const found: RichTextBlock[] = [];
  const open: string[] = [];
  let current: RichTextBlock | undefined;

  const begin = (tag: RichTextBlock['tag']) => {
    current = { tag, runs: [] };
    found.push(current);
    return current;
  };
  const write = (piece: string) => {
    const { runs } = current ?? begin('p');
    const tag = open.findLast(isInline);
    const last = runs.at(-1);
    // The parser reports one text in several pieces, split at entities.
    if (last && last.tag === tag) last.text += piece;
    else runs.push({ text: piece, tag });
  };

  const parser = new Parser({
    onopentag(name, attributes) {
      const tag = isHidden(name) || Object.keys(attributes).length === 0 ? name : '';
      if (tag === 'br' && current) write('\n');
      else if (isBlock(tag)) begin(tag);
      open.push(tag);
      if (open.length > MOST_NESTED) parser.pause();
    },
    ontext(piece) {
      if (!open.some(isHidden)) write(piece);
    },
    onclosetag() {
      const tag = open.pop();
      const isLineBreak = tag === 'br' && current?.tag !== 'br';
      if (!isLineBreak && (isBlock(tag) || (open.length === 0 && !isInline(tag)))) current = undefined;
    },
  });

  if (!hasUnclosedTag(text)) {
    parser.write(text);
    if (open.length <= MOST_NESTED) {
      parser.end();
      return found.filter(({ tag, runs }) => tag === 'br' || runs.length > 0);
    }
  }
  return [{ tag: 'p', runs: [{ text, tag: undefined }] }];
}
