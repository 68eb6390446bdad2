import { screenEdges } from '@/platform/screen/screenEdges';

import { OrbyThemeDefault } from './theme';

/** What the phone's own bar covers of each page's lower end: pages keep it free. */
export const pageEdge = {
  paddingBottom: screenEdges.bottom,
  backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
};

/** For a coloured foot that reaches down to the edge all the same. */
export const footRoom = { marginBottom: -screenEdges.bottom, paddingBottom: screenEdges.bottom };
