/*
 * Bottom bar of the prize page, which shows one of three buttons: log in, unavailable or redeem.
 * The login state is checked first, so a visitor sees the login button even for a prize that is
 * unavailable.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../design-system/Button';
import { OrbyThemeDefault } from '../design-system/theme';
import { useAuth } from '../providers/AuthProvider';
import type { Sku } from '../providers/prizeRecord';
import { navigate } from '../services/navigation';

interface PrizeFooterProps {
  readonly sku: Sku | undefined;
  /** Whether the phone number is invalid. */
  readonly isBlocked: boolean;
  readonly onRedeem: () => void;
  readonly onLogin: () => void;
}

export function PrizeFooter({ sku, isBlocked, onRedeem, onLogin }: PrizeFooterProps) {
  const { isLogged } = useAuth();
  const open = () => {
    // The parent's callback runs first, while the prize page is still in front.
    onLogin();
    navigate('Login');
  };
  // Only an explicit `false` means unavailable. Without a SKU the redeem button is shown but
  // disabled, for example before a value is chosen.
  return (
    <View style={styles.foot}>
      {!isLogged && <Button text="Acesse sua conta para trocar" onPress={open} />}
      {isLogged && sku?.available === false && <Button text="Indisponível" disabled onPress={() => {}} />}
      {isLogged && sku?.available !== false && (
        <Button text="Trocar agora" disabled={!sku || isBlocked} onPress={onRedeem} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    padding: 16,
    backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault,
    boxShadow: '0 -2px 8px rgba(22, 7, 74, 0.1)',
  },
});
