/*
 * Measures its own width and glides a bar, as wide as one tab's share, to the selected tab.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Glide } from '@/platform/glide/Glide';
import { createStyles } from '@/theme/createStyles';

interface TopSpotlightFooterTabProps {
  readonly focusedTabIndex: number;
  readonly numberOfTabs: number;
}

/** The line above the selected tab's button. */
export function TopSpotlightFooterTab({ focusedTabIndex, numberOfTabs }: TopSpotlightFooterTabProps) {
  // Zero means not measured yet; until the first layout no bar is drawn.
  const [width, setWidth] = useState(0);
  // With a width of 390 and 5 tabs a share is 78, so tab 2 puts the bar at 156.
  const share = width / numberOfTabs;
  return (
    <View style={styles.track} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && <Glide x={focusedTabIndex * share} style={[styles.bar, { width: share }]} />}
    </View>
  );
}

const styles = createStyles({
  track: { height: 2.8 },
  bar: { height: 2.8, backgroundColor: '$primaryColorV2Colors' },
});
