import { PixelRatio } from 'react-native';

/** Maximum font scale of an offer card's texts. */
export const MAX_CARD_SCALE = 1.3;

const growth = Math.min(MAX_CARD_SCALE, Math.max(1, PixelRatio.getFontScale()));

/** Fixed size, from which lists compute their layout. Larger if the phone's text size was larger at the start. */
export const DISCOUNT_CARD = { width: 216 * growth, height: 364 * growth } as const;
