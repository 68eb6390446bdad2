import { useId, useMemo } from 'react';

import type { VectorProps } from './Vector';

const style = { display: 'block', flexShrink: 0 };

/**
 * Names are the whole page's in a browser, and a gradient that two drawings share is gone as soon as the first of them is
 * hidden.
 */
const withUniqueIds = (markup: string, id: string) =>
  markup.includes('url(#') ? markup.replace(/( id="|url\(#)(\w+)/g, `$1$2-${id.replace(/\W/g, '')}`) : markup;

/** The browser reads the markup itself, so an icon costs one element however many shapes it has. */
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
