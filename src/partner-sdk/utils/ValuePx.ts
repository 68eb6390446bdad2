import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 390;

/**
 * A length in the design's points on this screen. Wide windows, tablets and browsers among them, would blow everything
 * up, and the narrowest phones make texts too small.
 */
export const ValuePx = (size: number) =>
  size * Math.min(1.1, Math.max(0.92, Dimensions.get('window').width / DESIGN_WIDTH));

/** A share of the window's width. */
export const Percentage = (percent: number) => (Dimensions.get('window').width * percent) / 100;
