import { Dimensions } from 'react-native';

const DESIGN_WIDTH = 390;

/** The width is 0 before the window is laid out. */
const windowWidth = () => Dimensions.get('window').width || DESIGN_WIDTH;

/**
 * Scales a length from the design to the window. Limited, since wide windows would enlarge everything and narrow phones
 * would make texts too small.
 */
export const ValuePx = (size: number) => size * Math.min(1.1, Math.max(0.92, windowWidth() / DESIGN_WIDTH));

/** Returns a percentage of the window's width. */
export const Percentage = (percent: number) => (windowWidth() * percent) / 100;
