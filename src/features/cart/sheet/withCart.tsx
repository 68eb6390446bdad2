/*
 * Wraps a screen so that the cart is rendered after it in the same full-size container and lies
 * above it where they overlap. The screen's props pass through unchanged.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { sheet } from '@/theme/sheet';

import { ZOVCartBackdropConnected } from './ZOVCartBackdropConnected';

/** Draws the cart over a screen of the shop: `withCart(withBaseScreen(ProductsList))`. */
export const withCart = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenWithCart(props: Props) {
    return (
      <View style={styles.fill}>
        <View style={styles.fill}>
          <Screen {...props} />
        </View>
        <ZOVCartBackdropConnected />
      </View>
    );
  };

const styles = sheet({ fill: { flex: 1 } });
