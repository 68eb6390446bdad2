import { View } from 'react-native';

import { sheet } from '@/theme/sheet';

export const Separator = () => <View style={styles.line} />;

const styles = sheet(
  { line: { height: 1, marginHorizontal: 20, backgroundColor: '$aluminumV2Colors' } },
  { line: { marginHorizontal: 8 } },
);
