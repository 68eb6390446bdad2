/*
 * Supplies what the customer sees at the end of the category list, or in its place when there are
 * no rows. Both forms distinguish a failure, which offers another try, from a normal end, which
 * offers at most a refresh. The callbacks come from the list; nothing is loaded here.
 */
import { Platform, View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { NoPromotions } from './NoPromotions';

const FootLink = ({ text, onPress }: { readonly text: TextKey; readonly onPress: () => void }) => (
  <View style={styles.foot}>
    <ZOVLink v4 semiBold text={text} onPress={onPress} style={styles.link} />
  </View>
);
/**
 * Shared by the web footer and the empty list. The empty list shows it on all platforms.
 */
const RefreshLink = ({ onPress }: { readonly onPress: () => void }) => (
  <FootLink text="fidelity:guided-purchase:refresh" onPress={onPress} />
);

interface FootProps {
  readonly onRefresh: () => void;
  /** Retries failed categories; undefined when there are none. */
  readonly onRetry: (() => void) | undefined;
}

/** Footer of the list, with a link to retry or refresh. */
export function ListFoot({ onRefresh, onRetry }: FootProps) {
  // Failed categories take precedence over the refresh link, so on the web too the customer sees
  // just the retry, which reloads the missing categories and not the whole list.
  if (onRetry) {
    return (
      <View>
        <ZOVText v4 center textKey="screen-loading:failed:description" style={styles.failed} />
        <FootLink text="common:try-again" onPress={onRetry} />
      </View>
    );
  }
  // Browsers have no pull to refresh.
  return Platform.OS === 'web' ? <RefreshLink onPress={onRefresh} /> : null;
}

/** Replaces the list when no category can be shown. */
export const EmptyList = ({ hasFailed, onRefresh }: { readonly hasFailed: boolean; readonly onRefresh: () => void }) =>
  hasFailed ? (
    <LoadFailed onRetry={onRefresh} />
  ) : (
    <View>
      <NoPromotions />
      <RefreshLink onPress={onRefresh} />
    </View>
  );

const styles = createStyles({
  foot: { alignItems: 'center' },
  link: { paddingVertical: 14, paddingHorizontal: 24, fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  failed: { marginTop: 16, marginHorizontal: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
