import type { ReactNode } from 'react';

/**
 * What a function of the route's parameters draws. A new function in place of an old one draws on: what it holds, such as
 * a field that is being typed into, stays.
 */
export const Drawn = ({ by: draw }: { by: () => ReactNode }) => draw();
