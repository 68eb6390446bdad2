/*
 * Chooses what the top bar shows by isHeaderCollapsed in the shared state: the title while the
 * list is at its top, the favourite store once it has been scrolled on. The store fades in over
 * 150 ms, whereas the title comes back without a Motion around it.
 */
import { View } from 'react-native';

import { TopBarTitle } from '@/components/screen/TopBarTitle';
import { useAppSelector } from '@/core/state';
import { Motion } from '@/platform/modal/Motion';
import { sheet } from '@/theme/sheet';

import { selectFidelityOffers } from '../selectors';
import { FavoriteStoreSectionConnected } from './FavoriteStoreSectionConnected';

/** The whole top bar of the offers. Scrolled on, the store stands in the title's place. */
export function DiscountsTitle() {
  const isHeaderCollapsed = useAppSelector((state) => selectFidelityOffers(state).isHeaderCollapsed);
  return (
    <View style={styles.bar}>
      {isHeaderCollapsed ? (
        <Motion play="fadeIn" durationMs={150} style={styles.store}>
          <FavoriteStoreSectionConnected showLeftIcon />
        </Motion>
      ) : (
        <TopBarTitle isFirst title={{ text: 'fidelity:guided-purchase:title' }} color={styles.title} />
      )}
    </View>
  );
}

/**
 * The store's part takes the full width and height of the bar, less 16 at either side.
 */
const styles = sheet({
  bar: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  title: { color: '$topBar.textColor' },
  store: { flex: 1, height: '100%', paddingHorizontal: 16 },
});
