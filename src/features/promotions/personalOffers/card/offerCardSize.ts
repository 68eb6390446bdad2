import { PixelRatio } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

const growth = Math.min(maxFontScale.line, Math.max(1, PixelRatio.getFontScale()));

/** Fixed size, from which lists compute their layout. Larger if the phone's text size was larger at the start. */
export const DISCOUNT_CARD = { width: 216 * growth, height: 364 * growth } as const;
