import { type JsxAST, parse, SvgAst } from 'react-native-svg';

import type { VectorProps } from './Vector';

// Lists show the same icon many times, so parsed markup is cached.
const parsed = new Map<string, JsxAST | null>();

function treeOf(markup: string, [width, height]: VectorProps['grid']) {
  let tree = parsed.get(markup);
  if (tree === undefined) {
    tree = parse(`<svg viewBox="0 0 ${width} ${height}">${markup}</svg>`);
    parsed.set(markup, tree);
  }
  return tree;
}

export function Vector({ markup, grid, fill, strokeWidth, width, height }: VectorProps) {
  return <SvgAst ast={treeOf(markup, grid)} override={{ fill, color: fill, strokeWidth, width, height }} />;
}
