import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppDispatch } from '@/core/state';

import { removeLoggedUser } from '../customer/actions';

const BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** Who turns back before a step that the sign-in asks for stays out, by whatever way they go. */
export function useSignOutOnBack(navigation: NavigationProp<ParamListBase>, isOn = true) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isOn) return undefined;
    return navigation.addListener('beforeRemove', ({ data }) => {
      if (BACK.includes(data.action.type)) dispatch(removeLoggedUser());
    });
  }, [dispatch, navigation, isOn]);
}
