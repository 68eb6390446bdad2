import { parseDocument } from 'htmlparser2';

type Node = ReturnType<typeof parseDocument>['children'][number];
type Element = Extract<Node, { attribs: object }>;

/** A piece of text with one style: its surrounding tags, outermost first. */
export interface Run {
  readonly text: string;
  readonly tags: readonly string[];
  readonly href?: string | undefined;
}
interface Block {
  readonly tag: string;
  readonly children: readonly Part[];
}
/** A block, or the runs of a paragraph. */
export type Part = Block | readonly Run[];

const inline = new Set(
  'a abbr b big br code del em font i ins label mark s small span strike strong sub sup u'.split(' '),
);
const unseen = new Set(['head', 'script', 'style', 'title']);

const isElement = (node: Node): node is Element => 'attribs' in node;

const MOST_NESTED = 50;

function isTooDeep(nodes: readonly Node[]) {
  let level = nodes;
  for (let depth = 0; level.length > 0; depth++) {
    if (depth > MOST_NESTED) return true;
    level = level.flatMap((node) => (isElement(node) ? node.children : []));
  }
  return false;
}

/**
 * Parses HTML text into blocks and paragraphs. Doesn't execute or load anything. Text with excessively nested tags is
 * returned unparsed.
 */
export function readHtml(html: string): readonly Part[] {
  const nodes = parseDocument(html).children;
  return isTooDeep(nodes) ? [[{ text: html, tags: [] }]] : toParts(nodes);
}

function toParts(nodes: readonly Node[]): readonly Part[] {
  const parts: Part[] = [];
  let runs: Run[] = [];
  const endParagraph = () => {
    const paragraph = trim(runs);
    if (paragraph.length > 0) parts.push(paragraph);
    runs = [];
  };
  for (const node of nodes) {
    if (!isElement(node) || inline.has(node.name)) {
      runs.push(...toRuns(node, [], undefined));
    } else if (!unseen.has(node.name)) {
      endParagraph();
      parts.push({ tag: node.name, children: toParts(node.children) });
    }
  }
  endParagraph();
  return parts;
}

function toRuns(node: Node, tags: readonly string[], href: string | undefined): readonly Run[] {
  if (node.type === 'text') return [{ text: node.data.replace(/[ \t\r\n\f]+/g, ' '), tags, href }];
  if (!isElement(node) || unseen.has(node.name)) return [];
  if (node.name === 'br') return [{ text: '\n', tags, href }];
  const address = node.name === 'a' ? node.attribs.href : href;
  return node.children.flatMap((child) => toRuns(child, [...tags, node.name], address));
}

/** Collapses whitespace as browsers do: none at the start or end of a line, and never two in a row. */
function trim(runs: readonly Run[]) {
  let before = '\n';
  const tidy = runs.map((run) => {
    const text = /\s$/.test(before) ? run.text.replace(/^ /, '') : run.text;
    before = text || before;
    return { ...run, text };
  });
  const last = tidy.findLastIndex(({ text }) => text.trim() !== '');
  return tidy
    .slice(0, last + 1)
    .map((run, at) => (at === last ? { ...run, text: run.text.replace(/[ \n]+$/, '') } : run))
    .filter(({ text }) => text !== '');
}
