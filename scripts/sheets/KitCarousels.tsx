/*
 * Shows banner carousels, a slider, pagers and a list that centres its items, filled with fixed
 * data. The content is the one screen of a stack navigator, inside a navigation container and a
 * Redux provider, so components below can use navigation and read the store. Handlers do nothing,
 * and what moves or changes does so inside the components themselves.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { PaginationLabels } from '@/components/lists/PaginationLabels';
import { ZOVCarouselBanner } from '@/components/lists/ZOVCarouselBanner';
import { ZOVCentralizedItemFlatList } from '@/components/lists/ZOVCentralizedItemFlatList';
import { ZOVHorizontalSlider } from '@/components/lists/ZOVHorizontalSlider';
import { ZOVPagination } from '@/components/lists/ZOVPagination';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles, styleText } from '@/theme/createStyles';

import { Section } from './Section';

const ignore = () => {};
/**
 * The reducer returns the same values whatever the action, so this state can't be changed by a
 * dispatch. A component that reads another part of the state needs it added here.
 */
const store = createStore(() => ({ app: { isAccessibilityActive: false } }));
const Stack = createNativeStackNavigator();
/**
 * One word serves as the banner's name, its accessibility text and its file name: "feira" asks for
 * /api/image/banners/feira.svg.
 */
const banners = ['ofertas-da-semana', 'feira', 'adega', 'limpeza', 'churrasco'].map((name) => ({
  name,
  accessibilityText: name,
  image: { buyOnline: { url: `/api/image/banners/${name}.svg` } },
}));
/**
 * The hours run from 8:00 to 21:00 and start again: index 13 gives 21:00 and index 14 gives 8:00.
 * With 3000 entries the texts repeat, so the list below takes the position as the key and not the
 * text.
 */
const hours = Array.from({ length: 3000 }, (_, hour) => `${8 + (hour % 14)}:00`);
/**
 * Takes no account of the page it labels, so the three pagers get the same text and differ by
 * their current page alone.
 */
const label = () => PaginationLabels.TOTAL_ELEMENTS({ number: 2, size: 10, numberOfElements: 10, totalElements: 135 });

const Carousels = () => (
  <View style={{ height: 1000, backgroundColor: 'white' }}>
    <ZOVCarouselBanner data={banners} loading={false} onPress={ignore} transitionSeconds={2} />
    <ZOVCarouselBanner data={[]} loading onPress={ignore} />
    <Section title="ZOVHorizontalSlider">
      <View style={{ height: 170 }}>
        <ZOVHorizontalSlider
          slides={['Some pontos', 'Troque por prêmios', 'Retire na loja', 'Convide amigos']}
          slideWidth={212}
          renderSlide={({ item }) => (
            <View style={styles.slide}>
              <ZOVText v4 bold textKey={item} style={styles.white} />
            </View>
          )}
        />
      </View>
    </Section>
    <Section title="ZOVPagination">
      {[0, 2, 13].map((currentPage) => (
        <ZOVPagination
          key={currentPage}
          pagination={{ currentPage, initialPage: 0, totalPages: 13 }}
          getLabel={label}
          onNext={ignore}
          onPrevious={ignore}
          color={styleText('$primaryColorV2Colors')}
        />
      ))}
    </Section>
    <Section title="ZOVCentralizedItemFlatList">
      <ZOVCentralizedItemFlatList
        testID="hours"
        itemHeight={40}
        data={hours}
        keyExtractor={(_, at) => String(at)}
        renderItem={({ item }) => (
          <View style={styles.hour}>
            <ZOVText v4 textKey={item} />
          </View>
        )}
        style={{ height: 120, flexGrow: 0 }}
      />
    </Section>
  </View>
);

/** Carousels and pagers. */
export const KitCarousels = () => (
  <Provider store={store}>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <View style={{ height: 1000 }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="home" component={Carousels} />
        </Stack.Navigator>
      </View>
    </NavigationContainer>
  </Provider>
);

/**
 * Some sizes here must agree with props above. A slide of 200 with its margin of 12 makes the
 * slideWidth of 212, and an hour of 40 matches itemHeight, so the list of 120 shows three rows. If
 * one changes alone, the positions worked out from the props no longer match what is drawn.
 */
const styles = createStyles({
  slide: {
    width: 200,
    height: 120,
    marginRight: 12,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColorV2Colors',
  },
  white: { color: '$tertiaryFontColor' },
  hour: { height: 40, alignItems: 'center', justifyContent: 'center' },
});
