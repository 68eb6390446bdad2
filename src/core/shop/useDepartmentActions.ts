/*
 * Selects ready-made navigation functions by the running store variant. They are built once per
 * department when the module loads, so a component gets the same object on each render while the
 * variant stays the same.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK } from '@/core/navigation/cozivoOrdersStack';
import { departmentNavigation } from '@/core/navigation/departmentNavigation';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { useAppSelector } from '@/core/state';

import { selectCurrentRunning } from './selectors';

type DepartmentActions = ReturnType<typeof departmentNavigation>;

const actions: Partial<Record<ZOVEcomTypeEnum, DepartmentActions>> = {
  [ZOVEcomTypeEnum.ADEGA]: departmentNavigation(ADEGA_STACK),
  [ZOVEcomTypeEnum.SAME_HOUR]: departmentNavigation(SAME_HOUR_STACK),
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: departmentNavigation(COZIVO_ORDERS_STACK),
};
/**
 * Built without a stack and shared by all variants that have no entry in `actions`.
 */
const noNavigation = departmentNavigation();

/** Returns the navigation functions of the current department store; in other stores they do nothing. */
export function useDepartmentActions(): DepartmentActions {
  const running = useAppSelector(selectCurrentRunning);
  // Covers both a missing variant and one without an entry, so callers needn't check for
  // undefined.
  return (running && actions[running]) || noNavigation;
}
