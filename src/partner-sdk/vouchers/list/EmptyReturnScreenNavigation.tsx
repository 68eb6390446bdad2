/*
 * Fills the list area with a drawing, a sentence and one action when there are no exchanges. By
 * default the action is a link to the catalogue; the caller can put its own element there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Images } from '../../design-system/images/Images';
import { Link } from '../../design-system/Link';
import { Text } from '../../design-system/Text';
import { navigate } from '../../services/navigation';
import { ValuePx } from '../../utils/ValuePx';

const explore = () =>
  navigate('Catalog', { contentEventCategory: 'minhas-trocas', contentEventAction: 'clique:botao:sem-trocas' });

/**
 * Only null or undefined `children` bring the link back; `false` counts as a replacement and would
 * leave the place empty.
 */
interface Props {
  /** Replaces the link to the prizes. */
  readonly children?: ReactNode;
}

/** Empty state of the exchanges. */
export const EmptyReturnScreenNavigation = ({ children }: Props) => (
  <View style={styles.middle}>
    <Images.emptyExchanges width={ValuePx(270)} height={ValuePx(216)} />
    <Text align="center" colorName="grey5">
      {'Todas as suas trocas realizadas aparecerão \npor aqui.'}
    </Text>
    {children ?? <Link text="Explore prêmios para trocar" iconRight icon="chevron-right" onPress={explore} />}
  </View>
);

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
});
