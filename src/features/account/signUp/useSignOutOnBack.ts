import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppDispatch } from '@/core/state';

import { removeLoggedUser } from '../customer/actions';

const BACK = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** Signs the customer out when they leave a mandatory step of the sign-in. */
export function useSignOutOnBack(navigation: NavigationProp<ParamListBase>, isOn = true) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isOn) return undefined;
    return navigation.addListener('beforeRemove', ({ data }) => {
      if (BACK.includes(data.action.type)) dispatch(removeLoggedUser());
    });
  }, [dispatch, navigation, isOn]);
}
