import { View } from 'react-native';

import { sheet } from '@/theme/sheet';

/** A thin line between sections, with room at its sides. */
export const ZOVSectionDivider = ({ margin = 24 }: { margin?: number }) => (
  <View aria-hidden style={[styles.line, { marginHorizontal: margin }]} />
);

const styles = sheet({ line: { height: 1, marginBottom: 16, backgroundColor: '$aluminumV2Colors' } });
