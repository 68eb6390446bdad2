import { useEffect } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';

import { Button } from '../design-system/Button';
import { Images } from '../design-system/images/Images';
import { reset, resetTo } from '../services/navigation';
import { NoticePage } from '../status/NoticePage';
import { usePointsTransfer } from './PointsTransferProvider';

/** Nobody knows whether the points were sent: the statement will tell, and a second try might send them twice. */
export function UnknownTransfer() {
  const { cleanTransferData } = usePointsTransfer();
  const leave = (go: () => void) => () => {
    cleanTransferData();
    go();
  };
  const goHome = leave(() => resetTo('Home'));
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goHome();
      return true;
    });
    return () => subscription.remove();
  });
  return (
    <NoticePage
      drawing={Images.errorPanel}
      title="Não sabemos se o envio foi concluído"
      text="A resposta não chegou até aqui. Confira no seu histórico de atividades antes de enviar de novo."
    >
      <View style={styles.ways}>
        <Button
          text="Ver histórico de atividades"
          onPress={leave(() => reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Extract' }] }))}
        />
        <Button text="Ir para o Início" buttonBackgroundColor="primaryLight" onPress={goHome} />
      </View>
    </NoticePage>
  );
}

const styles = StyleSheet.create({ ways: { alignSelf: 'stretch', gap: 12 } });
