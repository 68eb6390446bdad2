import { isDone } from '../exchange/outcome';
import { useOnce } from '../exchange/useOnce';
import { push, replace, getCurrentVisit } from '../services/navigation';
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

/** Places an order once, and leads on to what became of it. While nobody knows that, `isUnknown` is true. */
export function useOrder() {
  const { convert } = useZovoZive();
  const { outcome, once } = useOnce();

  async function order(conversionType: ConversionType, amount: number, amountReceivable: string | number) {
    const visit = getCurrentVisit();
    const placed = await once(async () => (await convert(amount, conversionType)) ?? {});
    // A page that has opened by itself must stay in sight.
    if (!placed || placed.isTold || visit.hasEnded()) return;
    const isFromPoints = conversionType === CONVERSION_TYPE.ORBY_TO_QUON_COIN;
    const params = {
      conversionType,
      orbyInputValue: isFromPoints ? String(amount) : '0',
      zovoZiveInputValue: isFromPoints ? '0' : String(amount),
    };
    // Nobody gets back to the form of what was converted.
    if (isDone(placed)) replace('ZovoZiveConversionSucess', { ...params, amountReceivable });
    else if (!placed.isUnknown) push('ZovoZiveConversionFail', params);
  }
  return { order, isUnknown: !!outcome.isUnknown };
}
