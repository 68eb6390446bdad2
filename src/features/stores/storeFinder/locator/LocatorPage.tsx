/*
 * Provides the common frame of the store list screens and the notice shown in place of the map.
 * The frame puts a centred subtitle above whatever content it is given. The notice has the alert
 * role, so that screen readers can announce it when it appears.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

/** Content of a screen that lists stores. */
export const LocatorPage = ({ subtitle, children }: { subtitle: TextKey; children: ReactNode }) => (
  <View style={styles.page}>
    <ZOVText v4 medium center textKey={subtitle} style={styles.subtitle} />
    {children}
  </View>
);

/** Replaces the map while the customer's position is unknown. */
export const MapNotice = ({ text }: { text: TextKey }) => (
  <View style={styles.notice} accessibilityRole="alert">
    <ZOVIcon name="no-location" size={40} style={styles.icon} />
    <ZOVText v4 center textKey={text} style={styles.text} />
  </View>
);

/**
 * `flex: 1` on the page hands its full height down, which a list or map inside needs to fill the
 * screen.
 */
const styles = createStyles({
  page: { flex: 1 },
  subtitle: { paddingVertical: 16, paddingHorizontal: 16, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  notice: { alignItems: 'center', gap: 16, padding: 32 },
  icon: { color: '$mutedFontColor' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
