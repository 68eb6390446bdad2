import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { setTabBarVisible } from '@/core/app/actions';
import { useAppDispatch } from '@/core/state';

/** Height of the tab bar, which covers the bottom of screens that show it. */
export const TAB_BAR_HEIGHT = 65;

/** Shows or hides the tab bar each time the screen gets the focus. */
export function useTabBarVisible(isVisible: boolean) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(setTabBarVisible(isVisible));
    }, [dispatch, isVisible]),
  );
}
