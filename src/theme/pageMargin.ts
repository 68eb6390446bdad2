/** From the edge of the screen to what it shows, forms and cards alike. */
export const PAGE_MARGIN = 16;
