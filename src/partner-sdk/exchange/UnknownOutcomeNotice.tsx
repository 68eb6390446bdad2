/*
 * Tells the member that the result of a request isn't known and offers the list of exchanges
 * instead of another attempt, since sending again could exchange the same prize twice.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../design-system/Button';
import { Text } from '../design-system/Text';
import { resetTo } from '../services/navigation';

/** Replaces a submit button after a request whose outcome is unknown. */
export const UnknownOutcomeNotice = () => (
  <View style={styles.block}>
    <Text type="body2" align="center" colorName="grey5">
      Não sabemos se seu pedido foi concluído. Confira em suas trocas antes de tentar de novo.
    </Text>
    <Button text="Ir para minhas trocas" onPress={() => resetTo('MyExchanges')} />
  </View>
);

const styles = StyleSheet.create({ block: { gap: 12 } });
