import { useMemo } from 'react';
import { Dimensions } from 'react-native';

import type { Rect } from '@/platform/camera/camera';
import { getActiveScreenHeightV2 } from '@/theme/screenHeight';

const TAB_BAR_HEIGHT = 55;

/**
 * Returns the region of the camera preview in which codes are read: centred, three quarters of the window wide.
 * `aspectFactor` is its height divided by its width.
 */
export const useRectOfInterest = (aspectFactor: number, areaToIgnore = TAB_BAR_HEIGHT) =>
  useMemo<Rect>(() => {
    const window = Dimensions.get('window').width;
    const width = 0.75 * window;
    const height = width * aspectFactor;
    const available = getActiveScreenHeightV2({ ignoreBottom: true }) - areaToIgnore;
    return { x: window / 2 - width / 2, y: available / 2 - height / 2, width, height };
  }, [aspectFactor, areaToIgnore]);
