/*
 * Turns a cancellation status into what a screen shows for it. A table holds the icon and colours
 * of each status, plus two words from which the lookup builds the text keys. The status arrives as
 * a plain string, so it is checked against the table before use.
 */
import { ZOVOrderCancellationRequestStatusEnum } from '@/core/enums/ZOVOrderCancellationRequestStatusEnum';
import { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import { ZOVOrderCancellationStatusTypeEnum } from '@/core/enums/ZOVOrderCancellationStatusTypeEnum';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';

const { REQUESTED, REFUSED, SUCCEEDED, FAILED } = ZOVOrderCancellationStatusEnum;

interface CancellationLook {
  /**
   * Together with `response`, only selects the texts. `response` is not the status itself:
   * REQUESTED uses SUCCEEDED, and REFUSED uses FAILED.
   */
  readonly type: ZOVOrderCancellationStatusTypeEnum;
  readonly response: ZOVOrderCancellationRequestStatusEnum;
  readonly icon: IconName;
  readonly color: StyleVariable;
  /**
   * Set for the looks of type STATUS; those of type REQUEST have none.
   */
  readonly background?: StyleVariable;
  readonly titleColor: StyleVariable;
  readonly subtitleColor: StyleVariable;
}

/**
 * The `Record` over the enum makes the compiler demand a look for each status, so a new status
 * cannot be forgotten here.
 */
const looks: Readonly<Record<ZOVOrderCancellationStatusEnum, CancellationLook>> = {
  [REQUESTED]: {
    type: ZOVOrderCancellationStatusTypeEnum.STATUS,
    response: ZOVOrderCancellationRequestStatusEnum.SUCCEEDED,
    icon: 'loop',
    color: '$pumpkin',
    background: '$pumpkinWithOpacity',
    titleColor: '$gunPowderV2Colors',
    subtitleColor: '$gunPowderV2Colors',
  },
  [REFUSED]: {
    type: ZOVOrderCancellationStatusTypeEnum.STATUS,
    response: ZOVOrderCancellationRequestStatusEnum.FAILED,
    icon: 'loop',
    color: '$supportColorNegativeV2Colors',
    background: '$supportColorNegativeWithOpacityV2Colors',
    titleColor: '$gunPowderV2Colors',
    subtitleColor: '$supportColorNegativeV2Colors',
  },
  [SUCCEEDED]: {
    type: ZOVOrderCancellationStatusTypeEnum.REQUEST,
    response: ZOVOrderCancellationRequestStatusEnum.SUCCEEDED,
    icon: 'check',
    color: '$supportColorPositiveV2Colors',
    titleColor: '$supportColorPositiveV2Colors',
    subtitleColor: '$supportColorPositiveV2Colors',
  },
  [FAILED]: {
    type: ZOVOrderCancellationStatusTypeEnum.REQUEST,
    response: ZOVOrderCancellationRequestStatusEnum.FAILED,
    icon: 'close',
    color: '$supportColorNegativeV2Colors',
    titleColor: '$gunPowderV2Colors',
    subtitleColor: '$supportColorNegativeV2Colors',
  },
};

/** Icon, colours and text keys of a cancellation status; undefined for an unknown status. */
export function cancellationLook(status: string | null | undefined) {
  // `hasOwn` rejects inherited names: a plain lookup of 'toString' would find a function. The cast
  // below relies on this check.
  if (!status || !Object.hasOwn(looks, status)) return undefined;
  const look = looks[status as ZOVOrderCancellationStatusEnum];
  // For type T and response R the title key is `order-status:tracking:cancellation:T:R:title`. A
  // new pair therefore needs a title, a subtitle and a description among the texts.
  const key = `order-status:tracking:cancellation:${look.type}:${look.response}`;
  return { ...look, title: `${key}:title`, subtitle: `${key}:subtitle`, description: `${key}:description` };
}
