import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 390;

/** A window that isn't laid out yet has no width. */
const windowWidth = () => Dimensions.get('window').width || DESIGN_WIDTH;

/**
 * A length in the design's points on this screen. Wide windows, tablets and browsers among them, would blow everything
 * up, and the narrowest phones make texts too small.
 */
export const ValuePx = (size: number) => size * Math.min(1.1, Math.max(0.92, windowWidth() / DESIGN_WIDTH));

/** A share of the window's width. */
export const Percentage = (percent: number) => (windowWidth() * percent) / 100;
