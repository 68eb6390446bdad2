import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { setTabBarVisible } from '@/core/app/actions';
import { useAppDispatch } from '@/core/state';

/** The height that the footer covers at the foot of a screen that shows it. */
export const TAB_BAR_HEIGHT = 65;

/** Shows or hides the app's footer each time the screen comes into view. */
export function useTabBarVisible(isVisible: boolean) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(setTabBarVisible(isVisible));
    }, [dispatch, isVisible]),
  );
}
