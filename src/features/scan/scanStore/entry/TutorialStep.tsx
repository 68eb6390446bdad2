/*
 * Draws one page of the tutorial: heading, text, picture and note, in a scroll view for small
 * screens or large fonts. The pictures share a box of fixed size, so they take the same room with
 * or without a disc behind them.
 */
import { View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import type { steps } from './steps';

/** The first step's drawing already contains a circle. */
const HAS_DISC = 'scan-product';

/**
 * The props are the type of an entry in `steps`, so the pager's parent can spread an entry into
 * them. The disc precedes the icon because later siblings are drawn on top.
 */
export const TutorialStep = ({ title, subtitle, image, bottomText }: (typeof steps)[number]) => (
  <ZOVScrollView contentContainerStyle={styles.page}>
    <ZOVText v4 semiBold center accessibilityRole="header" textKey={title} style={styles.title} />
    <ZOVText v4 center textKey={subtitle} style={styles.text} />
    <View style={styles.picture}>
      {image !== HAS_DISC && <View style={styles.disc} />}
      <ZOVIcon name={image} size={142} style={styles.icon} />
    </View>
    <ZOVText v4 center textKey={bottomText} style={styles.note} />
  </ZOVScrollView>
);

/**
 * The icon measures 142, which leaves 19 on each side of the box.
 */
const DISC = 180;

/**
 * `flexGrow` centres short content, yet lets tall content scroll. The disc is positioned
 * absolutely so that it doesn't push the icon aside, and its opacity sits on a separate view, so
 * the icon keeps its full colour.
 */
const styles = createStyles({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: PAGE_MARGIN },
  title: { fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  text: { maxWidth: 360, paddingHorizontal: 16, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  picture: { width: DISC, height: DISC, marginVertical: 8, alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    opacity: 0.08,
    backgroundColor: '$primaryColorV2Colors',
  },
  icon: { color: '$primaryColorV2Colors' },
  note: { maxWidth: 360, paddingHorizontal: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
