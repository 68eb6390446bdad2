// Paths shared by several icons.
export const ring = 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0';
export const card = 'M3 8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3z';
/** Corners of a scanner's frame. */
export const corners = 'M4 7V6a2 2 0 0 1 2-2h2M4 17v1a2 2 0 0 0 2 2h2M16 4h2a2 2 0 0 1 2 2v1M16 20h2a2 2 0 0 0 2-2v-1';
export const truck =
  'M5 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M15 17a2 2 0 1 0 4 0a2 2 0 1 0-4 0M5 17H3V6a1 1 0 0 1 1-1h9v12M9 17h6M19 17h2v-6h-8M13 6h5l3 5';
/** An open hand, with space above it. */
export const hand =
  'M3 14h2.6a4 4 0 0 1 1.9.5l1.9 1h3.1a1.5 1.5 0 0 1 0 3H9.5M13.9 17.4l4.9-2.2a1.6 1.6 0 0 1 1.5 2.8l-5.5 3.1a4 4 0 0 1-3.1.35L7 20H3';
