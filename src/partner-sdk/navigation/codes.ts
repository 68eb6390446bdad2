import type { HeldUp, UseCode } from './Area';

/** What follows a code that the member has typed, by what was held up. The entry fills it from all parts. */
export const codes: Partial<Record<HeldUp, UseCode>> = {};
