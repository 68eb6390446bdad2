import { type OrderStatus, ZOVOrderStatusEnum as Status } from '@/core/enums/ZOVOrderStatusEnum';
import type { OrderModel } from '@/models/OrderModel';

interface Step {
  /** What the step says while the order is in it, by status code. */
  readonly codes: Readonly<Record<string, OrderStatus>>;
  /** What it says before and after. */
  readonly default: OrderStatus;
}

const { ACR, NEAS, PRC, NRSC, PNA, PGNOK, REC, CAN, CANM, INT, CAP, AES, ETR, SPE, SPP, RIE, ENT } = Status;

/** The way of each order. */
export const orderStatusSorted: readonly Step[] = [
  { codes: {}, default: ACR },
  {
    codes: { ACR: NEAS, AMC: NEAS, AAP: NEAS, NEAS, PRC, NRSC, PNA, PGNOK, REC, CAN, CANM },
    default: NEAS,
  },
  { codes: { INT, CAP, AES }, default: AES },
  { codes: { ETR, SPE, SPP }, default: ETR },
  { codes: { RIE, ENT }, default: ENT },
];

/** The steps as an order has come through them. Of a status that none of them knows, none has passed. */
export function stepsOf({ statusCode, needReschedule }: Pick<OrderModel, 'statusCode' | 'needReschedule'>) {
  const code = statusCode ?? '';
  const current = orderStatusSorted.findIndex(({ codes }) => Object.hasOwn(codes, code));
  return orderStatusSorted.map((step, at) => {
    const isCurrent = at === current;
    const own: OrderStatus | undefined = code === 'NEAS' && needReschedule ? NRSC : step.codes[code];
    const status: OrderStatus = (isCurrent && own) || step.default;
    return { status, isCurrent, hasPassed: at < current };
  });
}
