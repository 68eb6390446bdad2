import type { ScrollViewProps } from 'react-native';

export type ScrollRestProps = Pick<
  ScrollViewProps,
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'onScrollEndDrag'
  | 'onMomentumScrollBegin'
  | 'onMomentumScrollEnd'
  | 'onTouchStart'
  | 'onTouchEnd'
  | 'onTouchCancel'
>;

/**
 * Props with which a scroll view calls `onRest` whenever a scroll has come to rest: at the end of its momentum, or 200 ms
 * after a drag that had none. A browser tells of neither, so there it is the time without a movement that counts.
 */
export declare function useScrollEnd(onRest: () => void): ScrollRestProps;
