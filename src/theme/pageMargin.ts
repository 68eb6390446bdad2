/** Margin between the screen's edges and its content, in points. */
export const PAGE_MARGIN = 16;
