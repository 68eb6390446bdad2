import { useId, useMemo } from 'react';

import type { VectorProps } from './Vector';

const style = { display: 'block', flexShrink: 0 };

/**
 * Makes ids unique: they are global in a browser, and a gradient shared by two drawings would disappear as soon as the
 * first one is hidden.
 */
const withUniqueIds = (markup: string, id: string) =>
  markup.includes('url(#') ? markup.replace(/( id="|url\(#)(\w+)/g, `$1$2-${id.replace(/\W/g, '')}`) : markup;

/** The browser parses the markup, so an icon costs a single React element. */
export function Vector({ markup, grid, fill, strokeWidth, width, height }: VectorProps) {
  const id = useId();
  const html = useMemo(() => ({ __html: withUniqueIds(markup, id) }), [markup, id]);
  return (
    <svg
      viewBox={`0 0 ${grid[0]} ${grid[1]}`}
      fill={fill}
      color={fill}
      strokeWidth={strokeWidth}
      width={width}
      height={height}
      style={style}
      aria-hidden
      dangerouslySetInnerHTML={html}
    />
  );
}
