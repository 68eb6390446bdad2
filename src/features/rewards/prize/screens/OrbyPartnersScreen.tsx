/*
 * Shows the logos of the partner stores in a grid of two columns, with one more store in a wide
 * tile below. The order of the four small tiles depends on the brand and is settled once, when the
 * module loads. The tile size follows the window width, so the grid adapts to rotation.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';

/**
 * CASALTO_STORE is missing from the brand lists below because it is drawn separately, in the wide
 * tile.
 */
const { RU_STORE, KE_STORE, FARMAVIA_STORE, SALUDRA_STORE, CASALTO_STORE } = images;

/** The own brand comes first. */
const logos = brandSelect({
  ru: [RU_STORE, FARMAVIA_STORE, KE_STORE, SALUDRA_STORE],
  ke: [KE_STORE, SALUDRA_STORE, RU_STORE, FARMAVIA_STORE],
});

/** Other places where purchases earn points. */
function PartnersScreen() {
  // Sized so that exactly two tiles fit in a row. In a window of 360 a tile is 360 / 2 - 48 = 132
  // wide and 99 high. With margins of 15 on both sides, two tiles take 324 of the 328 points that
  // the page padding leaves. Larger margins or padding would push the second tile onto the next
  // row.
  const width = useWindowDimensions().width / 2 - 48;
  const size = { width, height: width * 0.75 };
  // The index can serve as the key because the list of logos does not change after loading.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ZOVText v4 textKey="my-prizes:orby-partners:text" style={styles.text} />
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="my-prizes:orby-partners:partners-title"
        style={styles.title}
      />
      <View style={styles.logos}>
        {logos.map((logo, at) => (
          <ZOVCard base key={at} style={[styles.tile, size]}>
            <ZOVImage source={logo} resizeMode="contain" style={styles.logo} />
          </ZOVCard>
        ))}
        <ZOVCard base style={[styles.tile, styles.wideTile, { height: size.height }]}>
          <ZOVImage source={CASALTO_STORE} resizeMode="contain" style={styles.logo} />
        </ZOVCard>
      </View>
    </ScrollView>
  );
}

export const OrbyPartnersScreen = withBaseScreen(PartnersScreen, { reportsOpening: true });

/**
 * The wide tile drops the side margins of tile, since they would be added to its full width and
 * make it overflow the page.
 */
const styles = createStyles(
  {
    page: { paddingTop: 24, paddingHorizontal: 16, paddingBottom: 40 },
    text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
    title: { marginTop: 24, marginBottom: 16, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
    logos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      marginHorizontal: 15,
      marginBottom: 20,
      padding: 0,
      borderRadius: 12,
    },
    wideTile: { width: '100%', marginHorizontal: 0 },
    logo: { width: '80%', maxWidth: 200, height: 62 },
  },
  { page: { paddingTop: 12 } },
);
