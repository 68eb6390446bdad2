/*
 * Wraps two bundled pictures as components of the same 150 by 150 size, so that a screen can take
 * either one as a prop.
 */
import { Image, StyleSheet } from 'react-native';

import { images } from '#images';

/** Drawings for a placed order. */
export const ORDER_FINISH = () => <Image source={images.ORDER_FINISH} style={styles.picture} />;
export const ADEGA_ORDER_FINISH = () => <Image source={images.ADEGA_ORDER_FINISH} style={styles.picture} />;

const styles = StyleSheet.create({ picture: { width: 150, height: 150 } });
