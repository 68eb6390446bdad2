import type { ReactNode } from 'react';

/**
 * Calls a render function from the route params. A new function doesn't remount the content, so that an input keeps its
 * focus and text.
 */
export const RenderProp = ({ by: draw }: { by: () => ReactNode }) => draw();
