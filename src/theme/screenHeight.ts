import { Dimensions, Platform } from 'react-native';

import { screenEdges } from '@/platform/screen/screenEdges';

import { styleValue } from './createStyles';

/** Minimum window height of a phone that counts as big. */
const BIG_DEVICE_HEIGHT = 812;
/** Android excludes a taller status bar than this from the window height. */
const PLAIN_STATUS_BAR_HEIGHT = 24;
/** A taller status bar than this next to an empty safe area is a wrong measurement. */
const TALLEST_STATUS_BAR_HEIGHT = 40;

interface Screen {
  readonly os: string;
  readonly windowHeight: number;
  readonly screenHeight: number;
  readonly top: number;
  readonly bottom: number;
  readonly statusBar: number;
}

const screen = (): Screen => ({
  os: Platform.OS,
  windowHeight: Dimensions.get('window').height,
  screenHeight: Dimensions.get('screen').height,
  ...screenEdges,
});

function activeScreenHeight({ os, windowHeight, screenHeight, bottom, statusBar }: Screen) {
  if (os !== 'android') return windowHeight;
  return (statusBar > PLAIN_STATUS_BAR_HEIGHT ? screenHeight - bottom : windowHeight) - statusBar;
}

/** Returns the height available to the app's own content. */
export const getActiveScreenHeight = () => activeScreenHeight(screen());

function activeScreenHeightV2(
  { os, windowHeight, top, bottom, statusBar }: Screen,
  { ignoreBottom = false, ignoreTop = false } = {},
) {
  const androidTop = statusBar > TALLEST_STATUS_BAR_HEIGHT && top === 0 ? 0 : statusBar;
  return windowHeight - (ignoreTop ? 0 : os === 'android' ? androidTop : top) - (ignoreBottom ? 0 : bottom);
}

/** Returns the window's height without its safe areas. */
export const getActiveScreenHeightV2 = (options?: { readonly ignoreBottom?: boolean; readonly ignoreTop?: boolean }) =>
  activeScreenHeightV2(screen(), options);

export const isBigDevice = () => Dimensions.get('window').height >= BIG_DEVICE_HEIGHT;

/** Returns the vertical offset of keyboard-avoiding views. */
export const keyboardOffsetCalculator = () => Number(styleValue('$statusBarHeight') ?? 0);
