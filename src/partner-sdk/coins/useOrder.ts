import { useRef, useState } from 'react';

import { RequestFailure } from '../services/client';
import { push, replace, thisVisit } from '../services/navigation';
import type { ConversionType } from './conversion';
import { CONVERSION_TYPE } from './conversion';
import { useZovoZive } from './ZovoZiveProvider';

/** What the pages that follow a conversion show. */
export interface ConversionParams {
  readonly conversionType: ConversionType;
  readonly orbyInputValue: string;
  readonly zovoZiveInputValue: string;
  readonly amountReceivable: string | number;
}

const isDone = (result: object | undefined) => !!result && 'status' in result && result.status === 201;

/** No answer, or that of a back-end in trouble: the order may have been booked. */
function isUncertain(result: object | undefined) {
  if (!(result instanceof Error)) return false;
  const { status } = result instanceof RequestFailure ? (result.response ?? {}) : (result as { status?: number });
  return !status || status >= 500;
}

/** Places an order once, and leads on to what became of it. While nobody knows that, `isUnknown` is true. */
export function useOrder() {
  const { convert } = useZovoZive();
  const [isUnknown, setUnknown] = useState(false);
  // At once: a second press may come before the first one is drawn.
  const isBusy = useRef(false);

  async function order(conversionType: ConversionType, amount: number, amountReceivable: string | number) {
    if (isBusy.current) return;
    isBusy.current = true;
    const visit = thisVisit();
    const result = await convert(amount, conversionType);
    isBusy.current = false;
    if (visit.hasEnded()) return;
    const isFromPoints = conversionType === CONVERSION_TYPE.ORBY_TO_QUON_COIN;
    const params = {
      conversionType,
      orbyInputValue: isFromPoints ? String(amount) : '0',
      zovoZiveInputValue: isFromPoints ? '0' : String(amount),
    };
    // Nobody gets back to the form of what was converted.
    if (isDone(result)) replace('ZovoZiveConversionSucess', { ...params, amountReceivable });
    else if (isUncertain(result)) setUnknown(true);
    else push('ZovoZiveConversionFail', params);
  }
  return { order, isUnknown };
}
