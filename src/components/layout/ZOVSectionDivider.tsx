/*
 * Screen readers skip this line, and its only vertical margin is 16 below, so content above must
 * bring its own distance.
 */
import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

/** Thin line between sections, with horizontal margins. */
export const ZOVSectionDivider = ({ margin = 24 }: { margin?: number }) => (
  <View aria-hidden style={[styles.line, { marginHorizontal: margin }]} />
);

const styles = createStyles({ line: { height: 1, marginBottom: 16, backgroundColor: '$aluminumV2Colors' } });
