import { View } from 'react-native';

import { sheet } from '@/theme/sheet';

/** Dims the offers while nothing is typed yet; a press on it ends the search. */
export const SearchCoverSection = ({ handleCloseSearchBar }: { handleCloseSearchBar: () => void }) => (
  // No button: it must neither take the focus nor be read. An iPhone ignores presses on what can't be seen.
  <View
    aria-hidden
    onStartShouldSetResponder={() => true}
    onResponderRelease={handleCloseSearchBar}
    testID="search-cover"
    style={styles.cover}
  >
    <View style={styles.dim} />
  </View>
);

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
const styles = sheet({
  cover: { ...fill, zIndex: 1 },
  dim: { ...fill, backgroundColor: '$pearlV2Colors', opacity: 0.6 },
});
