import { StyleSheet } from 'react-native';

import { images } from '#images';

import { ZOVImage } from '../media/ZOVImage';

/** The brand's logo beside the search field. */
export const ZOVStoreHeaderSearchIcon = () => (
  <ZOVImage source={images.WHITE_MARKER} resizeMode="contain" style={styles.marker} />
);

const styles = StyleSheet.create({ marker: { width: 27, height: 25 } });
