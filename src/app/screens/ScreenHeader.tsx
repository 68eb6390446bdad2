/*
 * Draws a row with a back button and a one-line title below the status bar. The title is passed on
 * as a text key, and the button calls the shared goBack, so a screen has to hand over nothing but
 * its title.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { goBack } from '@/core/navigation/navigate';
import { sheet } from '@/theme/sheet';

/** The bar of the shell's own screens: the way back and the title. */
export function ScreenHeader({ title }: { readonly title: string }) {
  // The inset becomes padding of the bar and not a margin, so the bar's background also fills the
  // area behind the status bar. With a top of 47 the bar is 47 + 55 + 1 = 103 high: inset, back
  // button and bottom border.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <ZOVTouchable onPress={goBack} accessibilityLabel="accessibility:back-button" style={styles.back}>
        <ZOVIcon name="chevron-left" size={28} style={styles.icon} />
      </ZOVTouchable>
      <ZOVText v4 semiBold accessibilityRole="header" numberOfLines={1} textKey={title} style={styles.title} />
    </View>
  );
}

const styles = sheet({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$secondaryBackgroundColor',
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
  },
  back: { width: 48, height: 55, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$primaryColorV2Colors' },
  title: { flex: 1, paddingRight: 16, fontSize: 17, color: '$graphiteV2Colors' },
});
