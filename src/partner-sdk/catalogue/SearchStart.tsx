/*
 * Offers two ways to search without typing: a row of category cards and the list of earlier
 * searches. A category card starts a catalogue query directly, whereas a history entry hands its
 * text to the parent through `onSearch`. The history and its `remove` and `clear` actions also
 * come from the parent, so both work on the same state. Taps on categories and on the link that
 * clears the history are logged before they take effect.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { FilterCard } from '../design-system/FilterCard';
import { IconButton } from '../design-system/IconButton';
import { Link } from '../design-system/Link';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { navigate } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { useproductCategories } from './ProductCategoriesProvider';
import type { useSearchHistory } from './searchHistory';
import { useCatalogueQuery } from './useCatalogueQuery';

/**
 * The history type is derived from the hook's return type and so follows its changes. Leaving out
 * `add` means that this component can delete entries but not create them.
 */
interface SearchStartProps {
  readonly history: Omit<ReturnType<typeof useSearchHistory>, 'add'>;
  readonly onSearch: (text: string) => void;
}

/**
 * Limits the category cards. With 5 categories there are five cards and nothing more; with 6 there
 * are the first five plus the card that opens the full list.
 */
const MAX_SHOWN = 5;

/** Shown before a search: categories and the search history. */
export function SearchStart({ history: { history, remove, clear }, onSearch }: SearchStartProps) {
  const { childCategories } = useproductCategories();
  const { start } = useCatalogueQuery();
  const { trackLogEvent } = useAnalytics();

  // The label serves as the logged value and as the first argument of the query. `void` marks the
  // promise as deliberately not awaited, so the tap handler returns at once.
  const openCategory = (label: string, link: string) => {
    trackLogEvent('explorar', 'clique:opcao:busca', label);
    void start(label, link);
  };
  // Leads to the filter page, where the categories beyond the first five can be reached.
  const openAllCategories = () => {
    trackLogEvent('explorar', 'clique:opcao:busca', 'exibir-todas-categorias');
    navigate('Filter', { contentEventCategory: 'explorar' });
  };
  const clearHistory = () => {
    trackLogEvent('explorar', 'clique:botao:busca', 'apagar-historico-busca');
    void clear();
  };
  // The category block is left out while there are no categories, so no heading stands over an
  // empty row. `displayName` is the key of a card and `timestamp` that of an entry, so both must
  // be unique among their siblings; `timestamp` also tells `remove` which entry is meant. The
  // row's `keyboardShouldPersistTaps` lets a card receive the first tap while the keyboard is
  // open, instead of that tap just closing it.
  return (
    <View style={styles.page}>
      {childCategories.length > 0 && (
        <View>
          <Text bold type="h4" role="heading" colorName="secondary" style={styles.title}>
            Categorias
          </Text>
          <ScrollView
            horizontal
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.row}
          >
            {childCategories.slice(0, MAX_SHOWN).map(({ displayName, searchLink, ImageUrl }) => (
              <FilterCard
                key={displayName}
                text={displayName}
                image={ImageUrl ?? 'notFound'}
                imageNotFound={!ImageUrl}
                onPress={() => openCategory(displayName, searchLink)}
              />
            ))}
            {childCategories.length > MAX_SHOWN && (
              <FilterCard text="Exibir todas as categorias" onPress={openAllCategories} />
            )}
          </ScrollView>
        </View>
      )}
      <View style={styles.history}>
        <View style={styles.heading}>
          <Text bold type="h4" role="heading" colorName="secondary">
            Histórico de buscas
          </Text>
          {history.length > 0 && (
            <Link
              text="Apagar"
              iconRight
              icon="times-circle"
              size={16}
              onPress={clearHistory}
              buttonStyle={styles.clear}
            />
          )}
        </View>
        {history.length === 0 && <Text colorName="grey5">As buscas que você fizer aparecerão aqui</Text>}
        {history.map(({ timestamp, text }) => (
          <View key={timestamp} style={styles.entry}>
            <View style={styles.remove}>
              <IconButton
                small
                iconSource="times-circle"
                buttonBackgroundColor="transparent"
                iconStyle={styles.cross}
                accessibilityLabel={`Remover ${text}`}
                onPress={() => void remove(timestamp)}
              />
            </View>
            <Touchable onPress={() => onSearch(text)} style={styles.text}>
              <Text>{text}</Text>
            </Touchable>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The horizontal padding of `row` belongs to the scrolled content, so cards can slide up to the
 * screen edge while the first one lines up with the title. `entry` and `text` share a minimum
 * height, which makes the whole row height tappable.
 */
const styles = StyleSheet.create({
  page: { gap: 24, marginTop: 16 },
  title: { marginBottom: 12, marginHorizontal: 16 },
  row: { gap: 12, paddingHorizontal: 16 },
  history: { gap: 4, paddingHorizontal: 16 },
  heading: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  clear: { width: 'auto', paddingHorizontal: 8 },
  remove: { width: ValuePx(24) },
  cross: { color: OrbyThemeDefault.colorsOrby.greys.grey5 },
  entry: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { minHeight: 44, flex: 1, justifyContent: 'center' },
});
