/*
 * Fills the results area with a picture, a message and one button; it holds no state, and what the
 * button resets is up to the caller's `onClean`.
 */
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVText } from '@/components/text/ZOVText';
import { EmptyListPicture } from '@/features/catalogue/products/list/ZOVProductListEmpty';
import { createStyles } from '@/theme/createStyles';

/** Shown when no product matches the selected filters. */
export const NoMatches = ({ onClean }: { readonly onClean: () => void }) => (
  <View accessibilityRole="alert" style={styles.page}>
    <EmptyListPicture />
    <ZOVText v4 semiBold center textKey="common:product-search-result:none" style={styles.text} />
    <ZOVButton large text="modalfilter:cleanfilter:text" onPress={onClean} containerStyle={styles.button} />
  </View>
);

/**
 * The button fills the width inside the padding up to 240: a page 280 wide leaves 280 - 64 = 216
 * for it, one 360 wide leaves 296 and the cap applies.
 */
const styles = createStyles({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { maxWidth: 234, marginTop: 24, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  button: { width: '100%', maxWidth: 240, margin: 0, marginTop: 24 },
});
