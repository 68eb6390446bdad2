/*
 * Coloured band with a drawing, a fixed heading and a text chosen by the page. Both success pages
 * share it, so a change to the heading or spacing affects the bag and the single prize alike.
 */
import { StyleSheet, View } from 'react-native';

import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { ValuePx } from '../utils/ValuePx';

/** Green header of the success pages. */
export const SuccessHeader = ({ text }: { readonly text: string }) => (
  <View style={styles.band}>
    <Images.exchangeDone width={ValuePx(240)} height={ValuePx(150)} />
    <Text bold type="h1" align="center" colorName="secondary" role="heading">
      Excelente troca!
    </Text>
    <Text align="center" colorName="secondary">
      {text}
    </Text>
  </View>
);

/**
 * The drawing has its own scaled size, so the band's height follows from the content and padding.
 */
const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: 12,
    paddingTop: 28,
    paddingBottom: 28,
    paddingHorizontal: 32,
    backgroundColor: OrbyThemeDefault.colorsOrby.status.success,
  },
});
