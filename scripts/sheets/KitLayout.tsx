/*
 * Shows headers, loaders, cards, ribbons, pictures and a swiper on one long page, with fixed texts
 * and handlers that do nothing. Where a piece has several variants, a list of names at the top is
 * mapped to one element per name, and the name also serves as the prop, the type or the label.
 * Colours given as theme names pass through styleText while rendering, because the styles here
 * come from the plain StyleSheet. SafeAreaProvider surrounds everything so that pieces that read
 * the safe area find its context. KitLayout itself holds no state, so data runs one way, from
 * these constants into the props.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVRibbon } from '@/components/layout/ZOVRibbon';
import { ZOVSafeAreaView } from '@/components/layout/ZOVSafeAreaView';
import { ZOVSecondaryInfo } from '@/components/layout/ZOVSecondaryInfo';
import { ZOVStoreAddressItem } from '@/components/layout/ZOVStoreAddressItem';
import { ZOVSwiper } from '@/components/layout/ZOVSwiper';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVScalableImage } from '@/components/media/ZOVScalableImage';
import { ZOVAccessibleHeaderBackButton } from '@/components/screen/ZOVAccessibleHeaderBackButton';
import { ZOVAccessibleHeaderTitle } from '@/components/screen/ZOVAccessibleHeaderTitle';
import { ZOVHeader } from '@/components/screen/ZOVHeader';
import { ZOVHeaderBackButton } from '@/components/screen/ZOVHeaderBackButton';
import { ZOVHeaderTitle } from '@/components/screen/ZOVHeaderTitle';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { styleText } from '@/theme/createStyles';
import { common } from '@/theme/images/common';

import { Section } from './Section';

/**
 * Shared by the header buttons, the store address and the fake navigation below, so pressing any
 * of them changes nothing on the page.
 */
const press = () => {};
/**
 * Stands in for a navigation object, since no navigator surrounds these headers. It reports that
 * there is nothing to go back to, and its goBack does nothing even if it is called.
 */
const navigation = { canGoBack: () => false, goBack: press };
/**
 * Each name is at once a boolean prop of ZOVCard, the React key and the label: 'float' renders a
 * card with float set to true and the text "float". A name that isn't a prop of the card would
 * still render, but without showing a variant. The classic card is written out separately because
 * it is the one with none of these props.
 */
const shadows = ['base', 'uniform', 'spread', 'float', 'above'] as const;
/**
 * The const assertion gives type a union of these four names, which is what lets it index bars and
 * be passed on as the button's type. A name added here needs a colour in bars too. The back button
 * with an undefined type is written after the loop, without a coloured bar.
 */
const stores = ['ecom', 'adega', 'samehour', 'cozivo'] as const;
/**
 * These are names of theme values, not colours. They can't go straight into a style and are looked
 * up by styleText for each bar, so 'cozivo' gives the value of $cozivoPrimaryColor.
 */
const bars = {
  ecom: '$topBarEcom.backgroundColor',
  adega: '$topBarAdega.backgroundColor',
  samehour: '$sameHourPrimaryColor',
  cozivo: '$cozivoPrimaryColor',
};

/** The kit's headers, loaders, cards, pictures and other pieces of layout. */
export const KitLayout = () => (
  <SafeAreaProvider>
    <ZOVHeaderTitle title="Meus pedidos" rightIcon="search" onRightPress={press} />
    <ZOVHeader left={<ZOVIcon name="menu" color="white" />} onLeftPress={press}>
      <ZOVText bold textKey="Ofertas" style={styles.white} />
    </ZOVHeader>
    <View style={styles.row}>
      {stores.map((type) => (
        <View key={type} style={[styles.bar, { backgroundColor: styleText(bars[type]) }]}>
          <ZOVHeaderBackButton navigation={navigation} type={type} />
        </View>
      ))}
      <ZOVHeaderBackButton navigation={navigation} type={undefined} />
    </View>
    <View style={[styles.row, styles.accessibleBar]}>
      <ZOVAccessibleHeaderBackButton chevron onPress={press} />
      <ZOVAccessibleHeaderTitle textKey="Cartão" />
      <ZOVAccessibleHeaderBackButton onPress={press} buttonColor="#333" />
    </View>
    <Section title="ZOVLoader, ZOVContentLoader">
      <View style={styles.row}>
        <ZOVLoader />
        <ZOVLoader size="small" color="$secondaryColor" />
        <ZOVContentLoader style={styles.thumb} />
        <View style={styles.lines}>
          <ZOVContentLoader style={styles.line} />
          <ZOVContentLoader style={[styles.line, { width: '60%' }]} />
        </View>
      </View>
    </Section>
    <Section title="ZOVCard: classic, base, uniform, spread, float, above">
      <View style={[styles.row, styles.wrap]}>
        <ZOVCard style={styles.card}>
          <ZOVText textKey="classic" />
        </ZOVCard>
        {shadows.map((shadow) => (
          <ZOVCard key={shadow} {...{ [shadow]: true }} style={styles.card}>
            <ZOVText v4 textKey={shadow} />
          </ZOVCard>
        ))}
      </View>
    </Section>
    <Section title="ZOVRibbon">
      <View style={[styles.row, { paddingHorizontal: 8 }]}>
        <ZOVCard base style={styles.ribboned}>
          <ZOVRibbon
            isLeftAligned
            isLeftMinus={false}
            isVertical={false}
            color={styleText('$errorRed')}
            text="30% OFF"
            contentStyle={undefined}
          />
        </ZOVCard>
        <ZOVCard base style={styles.ribboned}>
          <ZOVRibbon
            isLeftAligned={false}
            isLeftMinus={false}
            isVertical
            color={styleText('$primaryColorV2Colors')}
            text="Leve 3, pague 2"
            contentStyle={undefined}
          />
        </ZOVCard>
      </View>
    </Section>
    <Section title="ZOVSecondaryInfo, ZOVStoreAddressItem">
      <ZOVSecondaryInfo
        icon="info"
        title="Retirada na loja"
        description="Seu pedido fica pronto em até duas horas e espera por você por três dias."
      />
      <ZOVStoreAddressItem
        name="Loja Jardins"
        street="Avenida Brigadeiro Luís Antônio"
        number="2013"
        city="São Paulo"
        state="SP"
        onPress={press}
      />
    </Section>
    <Section title="ZOVImage, ZOVScalableImage, ZOVSafeAreaView">
      <View style={styles.row}>
        <ZOVImage source={common.CLIENT_RUVIX} resizeMode="contain" style={styles.thumb} />
        <ZOVScalableImage imageSource={common.CLIENT_RUVIX} width={120} />
        <View style={styles.thumb}>
          <ZOVSafeAreaView style={{ paddingVertical: 10, backgroundColor: '#eee' }}>
            <ZOVText textKey="10, 10" />
          </ZOVSafeAreaView>
        </View>
      </View>
    </Section>
    <Section title="ZOVSwiper">
      <View style={{ height: 160 }}>
        <ZOVSwiper loop>
          {['$primaryColor', '$secondaryColor', '$errorRed'].map((color, at) => (
            <View key={color} style={[styles.page, { backgroundColor: styleText(color) }]}>
              <ZOVText v4 bold textKey={`Página ${at + 1}`} style={styles.white} />
            </View>
          ))}
        </ZOVSwiper>
      </View>
    </Section>
  </SafeAreaProvider>
);

/**
 * Some of these are meant to be combined, and in a style array the later entry wins: row followed
 * by wrap has a gap of 20, not 12. The six cards need 6 × 96 + 5 × 20 = 676 in one line, so on a
 * narrower page they depend on wrap. The ribboned cards have no width and share their row equally
 * through flex, while page fills the swiper, whose height of 160 is set by the view around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wrap: { flexWrap: 'wrap', gap: 20, paddingVertical: 12 },
  white: { color: 'white' },
  bar: { borderRadius: 4 },
  accessibleBar: { height: 56 },
  thumb: { width: 64, height: 64, borderRadius: 8 },
  lines: { flex: 1, gap: 8 },
  line: { height: 14, borderRadius: 4 },
  card: { width: 96, height: 64, alignItems: 'center', justifyContent: 'center' },
  ribboned: { flex: 1, height: 96 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
