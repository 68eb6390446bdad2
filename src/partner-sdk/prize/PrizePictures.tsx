/*
 * Shows the pictures of a prize in a swiper that doesn't loop. Several pictures get arrows, dots
 * and a counter; a single one gets none of these and a lower block. Nothing is drawn without
 * pictures or before the configuration has its base address.
 */
import { StyleSheet, View } from 'react-native';

import { ImageCustom } from '../design-system/ImageCustom';
import { Swiper } from '../design-system/Swiper';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { ValuePx } from '../utils/ValuePx';

interface PrizePicturesProps {
  readonly name: string;
  /** Relative to the configuration's `productsUrl`. */
  readonly paths: readonly string[];
}

export function PrizePictures({ name, paths }: PrizePicturesProps) {
  // Joined to each path without a separator, so one of the two has to bring the slash.
  const { productsUrl } = useApiConfig().config;
  if (!productsUrl || paths.length === 0) return null;
  // Also decides the spoken label: the name alone, or "Name, imagem 2 de 3" for the second of
  // three.
  const isSingle = paths.length === 1;
  return (
    <View style={[styles.block, isSingle && styles.withoutDots]}>
      <Swiper
        hasPlainPages={!isSingle}
        loop={false}
        showsButtons={!isSingle}
        showsPagination={!isSingle}
        dotStyle={styles.dot}
        buttonWrapperStyle={styles.arrows}
      >
        {paths.map((path, at) => (
          // oxlint-disable-next-line react/no-array-index-key -- the same picture may appear twice
          <View
            key={at}
            accessible
            role="img"
            aria-label={isSingle ? name : `${name}, imagem ${at + 1} de ${paths.length}`}
            style={styles.page}
          >
            <ImageCustom source={{ uri: `${productsUrl}${path}` }} resizeMode="contain" style={styles.picture} />
            {!isSingle && (
              <View style={styles.counter}>
                <Text bold type="cap1">{`${at + 1} de ${paths.length}`}</Text>
              </View>
            )}
          </View>
        ))}
      </Swiper>
    </View>
  );
}

const HEIGHT = ValuePx(248);
/**
 * Height of the strip below the pictures that holds the dots. It is added to the block and also
 * lifts the arrows, so both must use the same value.
 */
const DOTS = 28;

/**
 * Pages keep `HEIGHT` in both cases; only the block loses the strip when there is one picture. A
 * picture 72% wide and centred leaves 14% on each side, where the arrows lie.
 */
const styles = StyleSheet.create({
  block: { height: HEIGHT + DOTS },
  withoutDots: { height: HEIGHT },
  page: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  // Without the grey ground of pictures that load: this one is usually known from the list.
  picture: { width: '72%', height: ValuePx(212), backgroundColor: 'transparent' },
  counter: {
    position: 'absolute',
    right: 16,
    bottom: 8,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: OrbyThemeDefault.colorsOrby.greys.grey1,
  },
  arrows: { bottom: DOTS, paddingHorizontal: 8 },
  // Below the pictures.
  dot: { bottom: -17 },
});
