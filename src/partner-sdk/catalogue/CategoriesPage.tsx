/*
 * Loads the navigation data of one category and lists its subcategories as rows. Choosing a row
 * hands its label and link to the filter page, which takes over from there. A category whose
 * response has no subcategories skips the list: the page passes on the category itself without
 * waiting for a press, and shows the loading bars meanwhile.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { Header } from '../design-system/Header';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, navigate, type PageProps } from '../services/navigation';
import { useFetch } from '../services/useFetch';
import { fetchCatalogue } from './searchResponse';

declare module '../services/navigation' {
  interface RouteParams {
    Categories: { readonly url: string; readonly title: string; readonly label: string };
  }
}

/** Lists the subcategories of a category. A category without any is selected at once. */
export function CategoriesPage({ route }: PageProps<'Categories'>) {
  // Keeps the parameters the page was opened with, so later changes to the route don't alter the
  // title or start a request for another url.
  const [{ url, title, label }] = useState(route.params);
  const { trackScreenView, trackLogEvent, analyticsRDEvent } = useAnalytics();
  // useCallback keeps the same function between renders while the url is the same, so useFetch
  // isn't handed a new one each time.
  const { data, error, retry } = useFetch(useCallback(() => fetchCatalogue(`search${url}`), [url]));
  // Keeps just the navigation groups named "Categoria", so other kinds of refinement in the
  // response aren't listed. The result is undefined while there is no data, and an empty array if
  // no group matches.
  const parts = data?.Navigations?.filter(({ displayName }) => displayName === 'Categoria');

  const open = useEffectEvent(() => {
    trackScreenView('page_view', `explorar/categorias-${label}`);
    analyticsRDEvent('screenView', { screenName: 'orby/categorias' });
  });
  // The empty dependency list reports the opening when the page mounts, not when the data arrives.
  useEffect(() => open(), []);
  const choose = (chosen: string, link: string) => navigate('Filter', { chosen: { label: chosen, url: link } });
  // Compares with 0 exactly. While data is missing the length is undefined, so loading isn't
  // mistaken for a category without subcategories.
  const isWhole = parts?.length === 0;
  const chooseWhole = useEffectEvent(() => choose(label, url));
  // Navigating has to wait for an effect, because it must not happen during rendering. Depending
  // on the boolean keeps later renders from navigating again while it stays true.
  useEffect(() => {
    if (isWhole) chooseWhole();
  }, [isWhole]);

  return (
    <View style={styles.page}>
      <Header titleCenter={title} iconLeft={{ iconSource: 'chevron-left', small: true, onPress: goBackOrHome }} />
      {error ? (
        <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={retry} />
      ) : !parts?.length ? (
        <LoadingSticks />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          {parts.map(({ displayName, refinements }) => (
            <View key={displayName}>
              <Text bold type="h4" role="heading" colorName="secondary" style={styles.title}>
                {displayName}
              </Text>
              {refinements.map((one) => (
                <ListWithIcon
                  key={one.link}
                  withSeparator
                  isIconRight
                  iconSourceRight={{ icon: 'chevron-right', size: 16 }}
                  title={one.label}
                  testID={`Filter Categoria ${one.label}`}
                  onPress={() => {
                    analyticsRDEvent('interaction', {
                      screenName: 'orby/categorias',
                      eventCategory: 'categoria',
                      eventAction: 'clicou',
                      eventLabel: one.label,
                    });
                    trackLogEvent('categorias-filtrar', 'clique:opcao', one.label);
                    // The link of the refinement takes the place of the category's url, so the
                    // filter page gets the narrower query.
                    choose(one.label, one.link);
                  }}
                />
              ))}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { paddingVertical: 16 },
  title: { marginBottom: 8, marginHorizontal: 16 },
});
