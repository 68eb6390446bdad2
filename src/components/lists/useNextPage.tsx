import { type ReactElement, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useHasFailed } from '@/components/hooks/useHasFailed';
import { ZOVLoader } from '@/components/screen/ZOVLoader';

import { isScrolledToEnd } from './isScrolledToEnd';
import { RetryLink } from './RetryLink';

interface Pages {
  /** What is there so far: another array after each page. */
  readonly loaded: readonly unknown[];
  readonly isLoading: boolean;
  readonly isComplete: boolean;
  readonly onLoad: () => void;
  /** Stands for the next page while it loads. */
  readonly skeleton?: ReactElement | undefined;
}

/**
 * Loads the pages of a list as its end comes into view. After a failure only a press on the link in the footer asks
 * again: the list shrinks when the loader goes, which scrolls it to its end once more.
 */
export function useNextPage({ loaded, isLoading, isComplete, onLoad, skeleton = <ZOVLoader /> }: Pages) {
  const hasFailed = useHasFailed(isLoading, loaded) && loaded.length > 0;
  const askedAfter = useRef<readonly unknown[]>(undefined);
  let footer: ReactElement | null = null;
  if (isLoading) footer = skeleton;
  else if (hasFailed) footer = <RetryLink onPress={onLoad} />;
  const loadOnce = () => {
    if (loaded.length === 0 || isLoading || isComplete || askedAfter.current === loaded) return;
    askedAfter.current = loaded;
    onLoad();
  };
  return {
    footer,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (isScrolledToEnd(nativeEvent)) loadOnce();
    },
    /** For lists whose pages may be too short to be scrolled. */
    onEndReached: loadOnce,
  };
}
