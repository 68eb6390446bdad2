import { isDone } from '../exchange/outcome';
import { useSingleRun } from '../exchange/useSingleRun';
import { push, replace, getCurrentVisit } from '../services/navigation';
import type { ConversionType } from './conversion';
import { CONVERSION_TYPE } from './conversion';
import { useCoinNavigation } from './useCoinNavigation';
import { useZovoZive } from './ZovoZiveProvider';

/** Params of the result pages. */
export interface ConversionParams {
  readonly conversionType: ConversionType;
  readonly orbyInputValue: string;
  readonly zovoZiveInputValue: string;
  readonly amountReceivable: string | number;
}

/** Returns a function that places an order once and opens the result. */
export function useOrder() {
  const { convert } = useZovoZive();
  const { runOnce } = useSingleRun();
  const { goToStatement } = useCoinNavigation();

  return async (conversionType: ConversionType, amount: number, amountReceivable: string | number) => {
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
    else if (placed.isUnknown) {
      visit.navigate('ErrorStatus', {
        title: 'Não sabemos se a conversão foi concluída',
        subtitle: 'A resposta não chegou até aqui. Confira no seu histórico de atividades antes de converter de novo.',
        buttonText: 'Ver histórico de atividades',
        redirect: goToStatement,
      });
    } else push('ZovoZiveConversionFail', params);
  };
}
