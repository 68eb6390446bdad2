import { View } from 'react-native';

import { ZOVWebView } from '@/components/media/ZOVWebView';
import { getText } from '@/core/getText';
import { sheet } from '@/theme/sheet';

interface Props {
  readonly uri: string;
  /** Text key. */
  readonly title: string;
}

/** One of the company's documents; nothing when the settings don't say where it is. */
export const DocumentPage = ({ uri, title }: Props) => (
  <View style={styles.page}>{!!uri && <ZOVWebView isIsolated source={{ uri }} title={getText(title)} />}</View>
);

const styles = sheet({ page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' } });
