import { getStatusBarHeight } from '@/theme/statusBar';

const TALL = 812;

/**
 * Returns the positions of a tutorial's parts: the picture in the upper part of the window, the texts in the lower
 * part.
 */
export function tutorialLayout({ width, height }: { width: number; height: number }, os: string) {
  const isAndroid = os === 'android';
  const scale = height >= TALL ? 1 : isAndroid ? 0.85 : 0.92;
  const gap = getStatusBarHeight() || 22;
  const androidOffset = isAndroid ? 2 * gap : 0;
  return {
    headTop: (isAndroid && width <= 360 ? 10 : 30) + gap / 2,
    bandTop: height * 0.128 * scale,
    bandHeight: height * 0.56 * scale + androidOffset,
    pictureHeight: height * 0.56 * scale + gap,
    textTop: height * 0.69 * scale - androidOffset,
  };
}
