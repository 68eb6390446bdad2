import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

/** Dims the offers until the customer enters a search text. A press closes the search. */
export const SearchCoverSection = ({ handleCloseSearchBar }: { handleCloseSearchBar: () => void }) => (
  // Not a button, since neither the focus nor screen readers should reach it. The inner view holds the colour because
  // iPhones ignore presses on transparent views.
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
const styles = createStyles({
  cover: { ...fill, zIndex: 1 },
  dim: { ...fill, backgroundColor: '$pearlV2Colors', opacity: 0.6 },
});
