import { View } from 'react-native';

import { ZOVWebView, type ZOVWebViewProps } from '@/components/media/ZOVWebView';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props extends Omit<ZOVWebViewProps, 'source'> {
  /** Renders nothing while the address of the page is unknown. */
  readonly loading?: boolean;
  readonly url: string;
}

/** Document of the loyalty programme. */
export const PageContent = ({ loading = false, url, ...others }: Props) => (
  <View style={styles.page}>{!loading && <ZOVWebView {...others} source={{ uri: url }} />}</View>
);

const styles = createStyles({
  page: { flex: 1, paddingHorizontal: PAGE_MARGIN, paddingVertical: 24, backgroundColor: '$secondaryBackgroundColor' },
});
