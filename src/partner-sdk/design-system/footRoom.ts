import { screenEdges } from '@/platform/screen/screenEdges';

import { OrbyThemeDefault } from './theme';

/** Keeps the bottom of each page clear of the phone's navigation bar. */
export const pageEdge = {
  paddingBottom: screenEdges.bottom,
  backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
};

/** Extends a coloured footer to the edge of the screen. */
export const footRoom = { marginBottom: -screenEdges.bottom, paddingBottom: screenEdges.bottom };
