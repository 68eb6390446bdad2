import type { ComponentType } from 'react';

/** Shows the app. `begin` runs first, to send for what the first screen needs. */
export function openRoot(begin: () => void, getApp: () => ComponentType): void;
