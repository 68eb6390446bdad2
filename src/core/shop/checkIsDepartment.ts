import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';

const departments: readonly unknown[] = [
  ZOVEcomTypeEnum.ADEGA,
  ZOVEcomTypeEnum.SAME_HOUR,
  ZOVEcomTypeEnum.COZIVO_ORDERS,
];

/** Whether the store variant is a department of the grocery store. */
export const checkIsDepartment = (ecomType?: string | null) => departments.includes(ecomType);
