import { type ComponentType, useMemo, useState } from 'react';
import { View } from 'react-native';

import { Coverable } from '@/components/layout/Coverable';
import { createStyles } from '@/theme/createStyles';

import { ZOVCartBackdropConnected } from './ZOVCartBackdropConnected';

/** Adds the cart to a screen of the shop: `withCart(withBaseScreen(ProductsList))`. */
export const withCart = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenWithCart(props: Props) {
    const [isCartOpen, setCartOpen] = useState(false);
    // Memoised: opening the cart must not render the screen again.
    const screen = useMemo(() => <Screen {...props} />, [props]);
    return (
      <View style={styles.fill}>
        <Coverable isCovered={isCartOpen}>{screen}</Coverable>
        <ZOVCartBackdropConnected onToggle={setCartOpen} />
      </View>
    );
  };

const styles = createStyles({ fill: { flex: 1 } });
