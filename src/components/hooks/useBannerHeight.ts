import { useWindowDimensions } from 'react-native';

/** Window width that banners are designed for. */
const DRAWN_FOR = 390;

/** Returns the height of a full-width banner. On narrower phones it keeps its proportions. */
export const useBannerHeight = (height: number) =>
  Math.round(height * Math.min(useWindowDimensions().width / DRAWN_FOR, 1));
