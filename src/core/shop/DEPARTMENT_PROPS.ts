import type { Action } from 'redux';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { TextKey } from '@/core/getText';
import type { IconName } from '@/theme/icons/iconList';

import { clearCozivoSubcatsShowCase } from './requests';

interface DepartmentProps {
  /** Orders can't be bought again with one press. */
  readonly hideRedoPurchaseButton?: boolean;
  /** Quantities for quick choice on a product's page. */
  readonly fastSelectionQuantities?: readonly number[];
  /** Text key of the tag on a product's page. */
  readonly tagText?: TextKey;
  readonly hideDeliveryOptions?: boolean;
  /** Leaves out what marketplace sellers offer. */
  readonly hide3PSellInfos?: boolean;
  /** Over the words for who has bought nothing there, and for who has found no order. */
  readonly noBoughtIconName?: IconName;
  readonly noOrderFoundIconName?: IconName;
  /** Dispatched when the customer picks a delivery option. */
  readonly onSelectDeliveryOption?: () => Action;
}

/** What the shared screens do differently in a store variant. */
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
