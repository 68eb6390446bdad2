import { View } from 'react-native';

import { sheet } from '@/theme/sheet';

/** Thin line between sections, with horizontal margins. */
export const ZOVSectionDivider = ({ margin = 24 }: { margin?: number }) => (
  <View aria-hidden style={[styles.line, { marginHorizontal: margin }]} />
);

const styles = sheet({ line: { height: 1, marginBottom: 16, backgroundColor: '$aluminumV2Colors' } });
