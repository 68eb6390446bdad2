/*
 * Tells the member that the points don't suffice and links to the page for transferring more. It
 * checks no balance itself, so the caller decides when to render it.
 */
import { StyleSheet, View } from 'react-native';

import { Link } from '../design-system/Link';
import { Text } from '../design-system/Text';
import { navigate } from '../services/navigation';

/** Shown below an exchange button when the balance is too low. */
export const LowBalance = () => (
  <View role="status" style={styles.block}>
    <Text type="body2" align="center">
      Seu saldo orby é insuficiente para realizar essa troca. Você pode utilizar seus pontos Vezi
    </Text>
    <Link text="Transferir pontos Vezi para Orby" onPress={() => navigate('PartnerDetail')} />
  </View>
);

const styles = StyleSheet.create({ block: { marginTop: 16 } });
