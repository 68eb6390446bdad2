import { View } from 'react-native';

import { ZOVWebView } from '@/components/media/ZOVWebView';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly uri: string;
  /** Text or text key. */
  readonly title: string;
}

/** Legal document. Empty when the settings have no address for it. */
export const DocumentPage = ({ uri, title }: Props) => (
  <View style={styles.page}>{!!uri && <ZOVWebView isIsolated source={{ uri }} title={getText(title)} />}</View>
);

const styles = createStyles({ page: { flex: 1, backgroundColor: '$secondaryBackgroundColor' } });
