/*
 * Tells the member that the result of a conversion is not known, and reloads both balances on
 * mount, since the conversion may have changed them. The points are loaded through the store, the
 * coins through the coin context.
 */
import { useEffect, useEffectEvent } from 'react';

import { UnknownResult } from '../points/UnknownResult';
import { useMain } from '../providers/MainProvider';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch } from '../store/hooks';
import { useCoinNavigation } from './useCoinNavigation';
import { useZovoZive } from './ZovoZiveProvider';

/** Replaces the form when the outcome is unknown, so that the conversion can't be sent again. */
export function UnknownConversion() {
  const { memberNumberContext } = useMain();
  const { getZovoZiveBalance } = useZovoZive();
  const { goToStart, goToStatement } = useCoinNavigation();
  const dispatch = useOrbyDispatch();
  // As an effect event, this sees the current member and functions although the effect has no
  // dependencies, so later renders send no further requests.
  const load = useEffectEvent(() => {
    dispatch(loadBalance(memberNumberContext));
    void getZovoZiveBalance();
  });
  useEffect(() => load(), []);
  return (
    <UnknownResult
      title="Não sabemos se a conversão foi concluída"
      text="A resposta não chegou até aqui. Confira no seu histórico de atividades antes de converter de novo."
      onStatement={goToStatement}
      onStart={goToStart}
    />
  );
}
