import { useIsFocused } from '@react-navigation/native';

import type { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { useAppSelector } from '@/core/state';

import { selectCurrentModalId } from '../selectors';

/** Whether it is this alert's turn. Over other screens none shows: they wait until the customer is back at the home. */
export function useIsModalShown(id: ZOVModalIdEnum) {
  const isCurrent = useAppSelector(selectCurrentModalId) === id;
  return useIsFocused() && isCurrent;
}
