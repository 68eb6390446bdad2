import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Link } from '../design-system/Link';
import { ListWithIcon } from '../design-system/ListWithIcon';
import { SelectList } from '../design-system/SelectList';
import { Text } from '../design-system/Text';
import { navigate } from '../services/navigation';
import type { Refinement } from './FilterProvider';
import type { CatalogueRefinement, Dimension } from './searchAnswer';

const CATEGORY = 'product.category';
const MOST = 5;

interface FilterSectionProps {
  readonly dimension: Dimension;
  readonly onChoose: (refinement: Refinement) => void;
}

/** One group of filters. Shows the first five until "Exibir tudo" is pressed. */
export function FilterSection({ dimension, onChoose }: FilterSectionProps) {
  const { dimensionName, displayName, refinements, multiSelect = false } = dimension;
  const { trackLogEvent, analyticsRDEvent } = useAnalytics();
  const [showsAll, setShowsAll] = useState(false);
  const shown = showsAll ? refinements : refinements.slice(0, MOST);

  const openCategory = ({ label, link }: CatalogueRefinement) => {
    analyticsRDEvent('interaction', {
      screenName: '/orby/filtros',
      eventCategory: 'categoria',
      eventAction: 'clicou',
      eventLabel: label,
    });
    trackLogEvent('filtrar', 'clique:opcao', `categorias:${label}`);
    navigate('Categories', { url: link, title: displayName, label });
  };
  return (
    <View>
      <Text bold type="h3" role="heading" style={styles.title}>
        {displayName}
      </Text>
      {dimensionName === CATEGORY ? (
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
            onChoose({ label, url: link });
          }}
          testIdOrigin={`Filter ${displayName}`}
        />
      )}
      {refinements.length > MOST && !showsAll && (
        <Link
          text="Exibir tudo"
          onPress={() => {
            trackLogEvent('filtrar', 'clique:link', `${displayName}:exibir-tudo`);
            setShowsAll(true);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 8 }, category: { marginHorizontal: -16 } });
