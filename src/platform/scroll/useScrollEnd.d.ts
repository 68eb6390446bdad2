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
 * Returns props with which a scroll view calls `onRest` when scrolling has ended: at the end of its momentum, or 200 ms
 * after a drag without momentum. Browsers report neither, so there it is called after a pause in the scroll events.
 */
export declare function useScrollEnd(onRest: () => void): ScrollRestProps;
