import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';

export const OpeningVeil = () => (
  <View style={styles.veil}>
    <ZOVLoader color="$ecommercePrimaryColor" />
  </View>
);

/** Lies over a screen whose customer has pressed a category: its list opens with its first page. */
export function OpeningList() {
  const isOpening = useAppSelector((state) => state.search.isFetchingMoreProducts);
  if (!useIsFocused() || !isOpening) return null;
  return <OpeningVeil />;
}

const styles = sheet({
  veil: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1001,
    justifyContent: 'center',
    backgroundColor: '$overlayColor',
  },
});
