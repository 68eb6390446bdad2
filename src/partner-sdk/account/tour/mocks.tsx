/*
 * Draws fixed banners and prizes for the tour pages, so that their look and height don't depend on
 * loaded content. Both repeat one item three times, with its position as the key, which is enough
 * for lists that never change. Sizes passed through `ValuePx` are scaled, while plain numbers such
 * as paddings are not.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../design-system/icons/Icon';
import { Images } from '../../design-system/images/Images';
import { Swiper } from '../../design-system/Swiper';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { ValuePx } from '../../utils/ValuePx';

const { backgrounds, brands, greys } = OrbyThemeDefault.colorsOrby;

/** Replaces the home's banners, whose content changes. */
export const BannerMock = () => (
  <View style={styles.banners}>
    <Swiper showsButtons dotStyle={styles.dot} buttonWrapperStyle={styles.arrows}>
      {[0, 1, 2].map((at) => (
        <View key={at}>
          <View style={styles.banner}>
            <Images.earnHeader width={ValuePx(390)} height={ValuePx(245)} />
          </View>
          <View style={styles.strip}>
            <Text bold type="body2" colorName="secondary">
              Saiba zure
            </Text>
            <Icon source="chevron-right" size={12} color={brands.secondary} />
          </View>
        </View>
      ))}
    </Swiper>
  </View>
);

/** Replaces the home's prizes. */
export const PrizesMock = () => (
  <View style={styles.prizes}>
    {[0, 1, 2].map((at) => (
      <View key={at} style={styles.prize}>
        <Images.GiftOrby width={ValuePx(80)} height={ValuePx(80)} />
        <Text align="center">Nome do Produto</Text>
        <Text type="cap1" colorName="grey5" style={styles.old}>
          De 23.000 orby por
        </Text>
        <Text bold>20.000 orby</Text>
      </View>
    ))}
  </View>
);

/**
 * Worked out once, when the module loads. The picture is drawn 245 high and cut to this height;
 * the wrapper of the arrows shares it, which leaves out the strip below the picture.
 */
const BANNER_HEIGHT = ValuePx(225);

/**
 * The components above read these styles only on rendering, so the later definition does no harm.
 * In `prizes`, three cards of 156 with gaps and padding need 516 at a scale of 1; what exceeds the
 * page is clipped, as in a list that continues sideways.
 */
const styles = StyleSheet.create({
  banners: { marginBottom: 32 },
  dot: { bottom: -48 },
  arrows: { bottom: undefined, height: BANNER_HEIGHT },
  banner: { height: BANNER_HEIGHT, alignItems: 'center', overflow: 'hidden', backgroundColor: brands.secondary },
  strip: {
    height: ValuePx(57),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: backgrounds.sky,
  },
  prizes: { flexDirection: 'row', gap: 8, overflow: 'hidden', padding: 16 },
  prize: {
    width: ValuePx(156),
    alignItems: 'center',
    gap: 4,
    padding: 16,
    borderWidth: 2,
    borderColor: greys.grey2,
    borderRadius: 8,
  },
  old: { textDecorationLine: 'line-through' },
});
