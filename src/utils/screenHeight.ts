import { Dimensions, Platform } from 'react-native';

import { screenEdges } from '@/platform/screen/screenEdges';
import { styleValue } from '@/theme/sheet';

/** From this window height on a phone counts as big. */
const BIG_DEVICE_HEIGHT = 812;
/** Android measures the window without the status bar when that is taller. */
const PLAIN_STATUS_BAR_HEIGHT = 24;
/** A status bar taller than this beside an empty safe area is no real one. */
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

/** The height that is left for the app's own content. */
export const getActiveScreenHeight = () => activeScreenHeight(screen());

function activeScreenHeightV2(
  { os, windowHeight, top, bottom, statusBar }: Screen,
  { ignoreBottom = false, ignoreTop = false } = {},
) {
  const androidTop = statusBar > TALLEST_STATUS_BAR_HEIGHT && top === 0 ? 0 : statusBar;
  return windowHeight - (ignoreTop ? 0 : os === 'android' ? androidTop : top) - (ignoreBottom ? 0 : bottom);
}

/** The window's height without its top and bottom edges. */
export const getActiveScreenHeightV2 = (options?: { readonly ignoreBottom?: boolean; readonly ignoreTop?: boolean }) =>
  activeScreenHeightV2(screen(), options);

export const isBigDevice = () => Dimensions.get('window').height >= BIG_DEVICE_HEIGHT;

/** How far keyboard-avoiding views are moved down. */
export const keyboardOffsetCalculator = () => Number(styleValue('$statusBarHeight') ?? 0);
