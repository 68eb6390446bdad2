import { isDone } from '../exchange/outcome';
import { useSingleRun } from '../exchange/useSingleRun';
import { push, replace, getCurrentVisit } from '../services/navigation';
import type { ConversionType } from './conversion';
import { CONVERSION_TYPE } from './conversion';
import { useZovoZive } from './ZovoZiveProvider';

/** Params of the result pages. */
export interface ConversionParams {
  readonly conversionType: ConversionType;
  readonly orbyInputValue: string;
  readonly zovoZiveInputValue: string;
  readonly amountReceivable: string | number;
}

/**
 * Returns a function that places an order once and opens the result. `isUnknown` is true when the outcome is unknown.
 */
export function useOrder() {
  const { convert } = useZovoZive();
  const { outcome, runOnce } = useSingleRun();

  async function order(conversionType: ConversionType, amount: number, amountReceivable: string | number) {
    const visit = getCurrentVisit();
    const placed = await runOnce(async () => (await convert(amount, conversionType)) ?? {});
    // The client has already opened an error page, which must stay visible.
    if (!placed || placed.hasErrorPage || visit.hasEnded()) return;
    const isFromPoints = conversionType === CONVERSION_TYPE.ORBY_TO_QUON_COIN;
    const params = {
      conversionType,
      orbyInputValue: isFromPoints ? String(amount) : '0',
      zovoZiveInputValue: isFromPoints ? '0' : String(amount),
    };
    // Replaced, so that "back" doesn't return to the form.
    if (isDone(placed)) replace('ZovoZiveConversionSucess', { ...params, amountReceivable });
    else if (!placed.isUnknown) push('ZovoZiveConversionFail', params);
  }
  return { order, isUnknown: !!outcome.isUnknown };
}
