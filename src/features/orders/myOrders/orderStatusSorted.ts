import { type OrderStatus, ZOVOrderStatusEnum as Status } from '@/core/enums/ZOVOrderStatusEnum';
import type { OrderModel } from '@/core/models/OrderModel';

interface Step {
  /** Status shown per status code while this step is current. */
  readonly codes: Readonly<Record<string, OrderStatus>>;
  /** Status shown before and after. */
  readonly default: OrderStatus;
}

const { ACR, NEAS, PRC, NRSC, PNA, PGNOK, REC, CAN, CANM, INT, CAP, AES, ETR, SPE, SPP, RIE, ENT } = Status;

/** Progress steps, in the order in which an order passes them. */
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

/** Steps with their state for an order. With an unknown status, no step counts as passed. */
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
