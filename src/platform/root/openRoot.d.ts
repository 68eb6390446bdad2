import type { ComponentType } from 'react';

/** Renders the app. `begin` runs first, to prefetch what the first screen needs. */
export function openRoot(begin: () => void, getApp: () => ComponentType): void;
