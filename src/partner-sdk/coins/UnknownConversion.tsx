import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { useMain } from '../providers/MainProvider';
import { NoticePage } from '../status/NoticePage';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch } from '../store/hooks';
import { useCoinWays } from './useCoinWays';
import { useZovoZive } from './ZovoZiveProvider';

/** Nobody knows whether the order was booked: the statement will tell, and a second try might convert twice. */
export function UnknownConversion() {
  const { memberNumberContext } = useMain();
  const { getZovoZiveBalance } = useZovoZive();
  const { goToStart, goToStatement } = useCoinWays();
  const dispatch = useOrbyDispatch();
  const load = useEffectEvent(() => {
    dispatch(loadBalance(memberNumberContext));
    void getZovoZiveBalance();
  });
  useEffect(() => load(), []);
  return (
    <NoticePage
      drawing={Images.errorPanel}
      title="Não sabemos se a conversão foi concluída"
      text="A resposta não chegou até aqui. Confira no seu histórico de atividades antes de converter de novo."
    >
      <View style={styles.ways}>
        <Button text="Ver histórico de atividades" onPress={goToStatement} />
        <Button text="Ir para o Início" buttonBackgroundColor="primaryLight" onPress={goToStart} />
      </View>
    </NoticePage>
  );
}

const styles = StyleSheet.create({ ways: { alignSelf: 'stretch', gap: 12 } });
