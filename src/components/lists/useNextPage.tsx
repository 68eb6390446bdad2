import { type ReactElement, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useHasFailed } from '@/components/hooks/useHasFailed';
import { ZOVLoader } from '@/components/loading/ZOVLoader';

import { isScrolledToEnd } from './isScrolledToEnd';
import { RetryLink } from './RetryLink';

interface Pages {
  /** Items loaded so far. Must be a new array after each page. */
  readonly loaded: readonly unknown[];
  readonly isLoading: boolean;
  readonly isComplete: boolean;
  readonly onLoad: () => void;
  /** Shown while the next page loads. */
  readonly skeleton?: ReactElement | undefined;
}

/**
 * Loads the next page of a list when its end becomes visible. After a failure only the retry link in the footer sends
 * another request: removing the loader shrinks the list, which scrolls it to its end again.
 */
export function useNextPage({ loaded, isLoading, isComplete, onLoad, skeleton = <ZOVLoader /> }: Pages) {
  const hasFailed = useHasFailed(isLoading, loaded) && loaded.length > 0;
  const requestedAfter = useRef<readonly unknown[]>(undefined);
  let footer: ReactElement | null = null;
  if (isLoading) footer = skeleton;
  else if (hasFailed) footer = <RetryLink onPress={onLoad} />;
  const loadOnce = () => {
    if (loaded.length === 0 || isLoading || isComplete || requestedAfter.current === loaded) return;
    requestedAfter.current = loaded;
    onLoad();
  };
  return {
    footer,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (isScrolledToEnd(nativeEvent)) loadOnce();
    },
    /** For lists whose pages may be too short to scroll. */
    onEndReached: loadOnce,
  };
}
