import type { ComponentType } from 'react';

/** Renders the app. `begin` runs first, to start prefetching. */
export function openRoot(begin: () => void, getApp: () => ComponentType): void;
