import { useCallback, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStore } from 'react-redux';

import { isScrolledToEnd } from '@/components/lists/isScrolledToEnd';
import type { RootState } from '@/core/state';
import { fetchSubCategoriesWithSubProducts } from '@/features/categories/actions';
import { selectIsLoadingSubCategories, selectNextDepartment } from '@/features/categories/selectors';

/** Loads department after department, each when the customer has come to the end of the page. */
export function useNextDepartment() {
  const store = useStore<RootState>();
  const height = useRef(0);

  const loadNext = useCallback(() => {
    const state = store.getState();
    const next = selectNextDepartment(state);
    if (next && !selectIsLoadingSubCategories(state)) store.dispatch(fetchSubCategoriesWithSubProducts(next));
  }, [store]);

  return {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (isScrolledToEnd(nativeEvent)) loadNext();
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      height.current = nativeEvent.layout.height;
    },
    /** A page that fits on the screen can't be scrolled to its end: it is there already. */
    onContentSizeChange(_width: number, contentHeight: number) {
      if (height.current > 0 && contentHeight <= height.current) loadNext();
    },
  };
}
