import type { Action } from 'redux';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { TextKey } from '@/core/getText';
import type { IconName } from '@/theme/icons/iconList';

import { clearCozivoSubcatsShowCase } from './requests';

interface DepartmentProps {
  /** Whether orders lack the button to buy them again. */
  readonly hideRedoPurchaseButton?: boolean;
  /** Quantities that the product page offers as shortcuts. */
  readonly fastSelectionQuantities?: readonly number[];
  /** Text of the tag on the product page. */
  readonly tagText?: TextKey;
  readonly hideDeliveryOptions?: boolean;
  /** Whether offers of marketplace sellers are hidden. */
  readonly hide3PSellInfos?: boolean;
  /** Icon for customers without purchases; `noOrderFoundIconName` is the one for a search without results. */
  readonly noBoughtIconName?: IconName;
  readonly noOrderFoundIconName?: IconName;
  /** Dispatched when the customer selects a delivery option. */
  readonly onSelectDeliveryOption?: () => Action;
}

/** Differences of the shared screens, by store variant. */
export const DEPARTMENT_PROPS: Partial<Record<ZOVEcomTypeEnum, DepartmentProps>> = {
  [ZOVEcomTypeEnum.ADEGA]: { noBoughtIconName: 'holder-cart-adega', noOrderFoundIconName: 'holder-search-adega' },
  [ZOVEcomTypeEnum.SAME_HOUR]: {
    hideRedoPurchaseButton: true,
    fastSelectionQuantities: [2, 6, 12, 24],
    tagText: 'common:cold',
    hideDeliveryOptions: true,
    hide3PSellInfos: true,
  },
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: {
    hideRedoPurchaseButton: true,
    hideDeliveryOptions: true,
    hide3PSellInfos: true,
    onSelectDeliveryOption: clearCozivoSubcatsShowCase,
  },
};

const none: DepartmentProps = {};

export const departmentPropsOf = (running: ZOVEcomTypeEnum | null) => (running && DEPARTMENT_PROPS[running]) || none;
