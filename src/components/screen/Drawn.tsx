import type { ReactNode } from 'react';

/**
 * Draws a render function of the route's params. Another function doesn't remount the content: a field in it keeps its
 * focus and text.
 */
export const Drawn = ({ by: draw }: { by: () => ReactNode }) => draw();
