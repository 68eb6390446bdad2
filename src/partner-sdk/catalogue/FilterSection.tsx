/*
 * Draws one dimension of the catalogue's filters and reports what the customer picks. An ordinary
 * dimension is a SelectList whose choice goes straight to onChoose. Categories are rows that open
 * the categories page instead, and the choice made there reaches the filter page through its route
 * params. Both kinds share the heading, the limit of five and the link that lifts it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Link } from '../design-system/Link';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { SelectList } from '../design-system/SelectList';
import { Text } from '../design-system/Text';
import { navigate } from '../services/navigation';
import type { Refinement } from './FilterProvider';
import type { CatalogueRefinement, Dimension } from './searchResponse';

/**
 * The one dimension name that switches the section from a list of choices to rows that navigate.
 */
const CATEGORY = 'product.category';
const MAX_SHOWN = 5;

interface FilterSectionProps {
  readonly dimension: Dimension;
  /** Category of the page that opened the filters, in analytics events. */
  readonly contentEventCategory: string;
  /**
   * Called with the refinement's link as its url, without the "search" prefix; the receiver adds
   * that.
   */
  readonly onChoose: (refinement: Refinement) => void;
}

/** One group of filters. Shows the first five until "Exibir tudo" is pressed. */
export function FilterSection({ dimension, contentEventCategory, onChoose }: FilterSectionProps) {
  // A dimension that doesn't say whether it takes several values is treated as single choice.
  const { dimensionName, displayName, refinements, multiSelect = false } = dimension;
  const { trackLogEvent, analyticsRDEvent } = useAnalytics();
  // Belongs to this instance. The filter page puts the draft url in the key, so a changed
  // selection mounts a new section, which starts folded again.
  const [showsAll, setShowsAll] = useState(false);
  // With 8 refinements, five are shown and then all 8. With exactly 5 the slice is already
  // complete, and the link is left out.
  const shown = showsAll ? refinements : refinements.slice(0, MAX_SHOWN);

  const isCategory = dimensionName === CATEGORY;

  // Extra event that only categories send, on top of the log event that both kinds send.
  const reportCategory = (eventLabel: string) =>
    analyticsRDEvent('interaction', {
      screenName: '/orby/filtros',
      eventCategory: 'categoria',
      eventAction: 'clicou',
      eventLabel,
    });
  // Passes the link on without choosing anything: the draft stays as it is until the categories
  // page returns a refinement.
  const openCategory = ({ label, link }: CatalogueRefinement) => {
    reportCategory(label);
    trackLogEvent('filtrar', 'clique:opcao', `categorias:${label}`);
    navigate('Categories', { url: link, title: displayName, label });
  };
  // One way only: nothing folds the list again while the section stays mounted.
  const showAll = () => {
    setShowsAll(true);
    // The category event carries the opening page's category in its name and a fixed label; other
    // dimensions put their display name in the label.
    if (isCategory) {
      reportCategory('Exibir tudo');
      trackLogEvent(`${contentEventCategory}/filtrar`, 'clique:link', 'categoria:exibir-tudo');
    } else trackLogEvent('filtrar', 'clique:link', `${displayName}:exibir-tudo`);
  };
  return (
    <View>
      <Text bold type="h4" role="heading" colorName="secondary" style={styles.title}>
        {displayName}
      </Text>
      {isCategory ? (
        shown.map((refinement) => (
          <ListWithIcon
            key={refinement.link}
            withSeparator
            isIconRight
            iconSourceRight={{ icon: 'chevron-right', size: 16 }}
            title={refinement.label}
            testID={`Filter Categoria ${refinement.label}`}
            onPress={() => openCategory(refinement)}
            style={styles.category}
          />
        ))
      ) : (
        <SelectList
          disableSelectAll
          multiSelect={multiSelect}
          id="link"
          name="label"
          items={shown as readonly (CatalogueRefinement & { selected?: boolean })[]}
          onChangeText={({ label, link }) => {
            trackLogEvent('filtrar', 'clique:opcao', `${displayName}:${label}`);
            // Renames link to url, the shape in which the filter page keeps its draft.
            onChoose({ label, url: link });
          }}
          accessibilityLabel={displayName}
          testIdOrigin={`Filter ${displayName}`}
        />
      )}
      {refinements.length > MAX_SHOWN && !showsAll && (
        <Link
          text="Exibir tudo"
          iconRight
          icon="chevron-right"
          testID={`Filter ${isCategory ? 'Categoria' : displayName} Exibir tudo`}
          onPress={showAll}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 8 }, category: { marginHorizontal: -16 } });
