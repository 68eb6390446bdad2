import { useIsFocused } from '@react-navigation/native';

import type { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';
import { useAppSelector } from '@/core/state';

import { selectCurrentModalId } from '../selectors';

/** Whether this alert is next in the queue and the home has the focus. Over other screens no alert shows. */
export function useIsModalShown(id: ZOVModalIdEnum) {
  const isCurrent = useAppSelector(selectCurrentModalId) === id;
  const arePaused = useAppSelector(({ homeModules }) => homeModules.areAlertsPaused);
  return useIsFocused() && isCurrent && !arePaused;
}
