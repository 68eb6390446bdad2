import { useWindowDimensions } from 'react-native';

/** The window that banners are drawn for. */
const DRAWN_FOR = 390;

/** The height of a banner as wide as the window allows: on narrower phones it keeps its shape. */
export const useBannerHeight = (height: number) =>
  Math.round(height * Math.min(useWindowDimensions().width / DRAWN_FOR, 1));
