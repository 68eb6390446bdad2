/*
 * Shows a title and a short text under a large icon, with a round button that opens the camera.
 * The page scrolls, while the tinted circle behind it and the button in the corner stay in place.
 * The plain component is exported beside the wrapped screen, and needs nothing but the analytics
 * function, so it can also be rendered inside another screen.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToCamera } from '@/core/navigation/scanAndGoStack';
import { useAppSelector } from '@/core/state';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

/** The first screen of a visit, with a large button that opens the camera. */
export function ScanProduct({ sendToAnalytics }: Pick<ScreenProps, 'sendToAnalytics'>) {
  // The effect below depends on this id, so a change of store while the screen is mounted is
  // reported again.
  const storeId = useAppSelector(selectScanStoreId);
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);

  // Later siblings are drawn over earlier ones: the circle comes first to lie behind the text, and
  // the button comes last to stay above the scrolling page.
  return (
    <View style={styles.screen}>
      <View style={styles.field} />
      <ZOVScrollView contentContainerStyle={styles.page}>
        <ZOVIcon name="scan-product" size={136} style={styles.picture} />
        <ZOVText
          v4
          semiBold
          center
          accessibilityRole="header"
          textKey="scan:product:header:title"
          style={styles.title}
        />
        <ZOVText v4 center textKey="scan:product:text:1" style={styles.text} />
      </ZOVScrollView>
      <View style={styles.place}>
        <View style={styles.ring} />
        <ZOVTouchable
          onPress={pushToCamera}
          activeOpacity={0.8}
          accessibilityLabel="common:bar-code-reader"
          style={styles.button}
        >
          <ZOVIcon name="scan-bar-code" size={38} style={styles.buttonIcon} />
        </ZOVTouchable>
      </View>
    </View>
  );
}

export const ScanProductScreen = withBaseScreen(ScanProduct);

/**
 * Diameter of the background circle. Its top is 385 - 1000 = -615, which puts its lowest point 385
 * below the top of the screen; half of it as a negative margin centers it on the left offset of
 * 50%.
 */
const FIELD = 1000;
/**
 * Also sets the page's bottom padding: 80 + 48 = 128. The button ends 24 + 80 = 104 above the
 * bottom, so the last text can scroll 24 clear of it.
 */
const BUTTON = 80;
/**
 * How far the halo reaches past the button on each side. It becomes 80 + 2 * 10 = 100 wide, and
 * its radius of 40 + 10 = 50 keeps it round.
 */
const RING = 10;

/**
 * The screen clips its overflow, as the circle is wider than a phone and starts above the top
 * edge.
 */
const styles = createStyles({
  screen: { flex: 1, overflow: 'hidden' },
  // The lower part of a large circle.
  field: {
    position: 'absolute',
    top: 385 - FIELD,
    left: '50%',
    width: FIELD,
    height: FIELD,
    marginLeft: -FIELD / 2,
    borderRadius: FIELD / 2,
    opacity: 0.08,
    backgroundColor: '$primaryColorV2Colors',
  },
  page: { flexGrow: 1, alignItems: 'center', padding: PAGE_MARGIN, paddingTop: 56, paddingBottom: BUTTON + 48 },
  picture: { color: '$primaryColorV2Colors' },
  title: { marginTop: 24, fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  text: { maxWidth: 310, marginTop: 8, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  place: { position: 'absolute', right: 24, bottom: 24 },
  ring: {
    position: 'absolute',
    top: -RING,
    right: -RING,
    bottom: -RING,
    left: -RING,
    borderRadius: BUTTON / 2 + RING,
    opacity: 0.08,
    backgroundColor: '$primaryColorV2Colors',
  },
  button: {
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColorV2Colors',
    boxShadow: '0 6px 16px rgba(0, 0, 0, 0.28)',
  },
  buttonIcon: { color: '$tertiaryFontColor' },
});
