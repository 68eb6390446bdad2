import { useMemo } from 'react';

import type { VectorProps } from './Vector';

const style = { display: 'block', flexShrink: 0 };

/** The browser reads the markup itself, so an icon costs one element however many shapes it has. */
export function Vector({ markup, grid, fill, strokeWidth, width, height }: VectorProps) {
  const html = useMemo(() => ({ __html: markup }), [markup]);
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
