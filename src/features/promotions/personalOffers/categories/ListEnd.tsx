import { Platform, View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { sheet } from '@/theme/sheet';

import { NoPromotions } from './NoPromotions';

const FootLink = ({ text, onPress }: { readonly text: TextKey; readonly onPress: () => void }) => (
  <View style={styles.foot}>
    <ZOVLink v4 semiBold text={text} onPress={onPress} style={styles.link} />
  </View>
);
const RefreshLink = ({ onPress }: { readonly onPress: () => void }) => (
  <FootLink text="fidelity:guided-purchase:refresh" onPress={onPress} />
);

interface FootProps {
  readonly onRefresh: () => void;
  /** Asks again for categories that could not be loaded; nothing when all are there. */
  readonly onRetry: (() => void) | undefined;
}

/** Stands under the last category. */
export function ListFoot({ onRefresh, onRetry }: FootProps) {
  if (onRetry) {
    return (
      <View>
        <ZOVText v4 center textKey="screen-loading:failed:description" style={styles.failed} />
        <FootLink text="common:try-again" onPress={onRetry} />
      </View>
    );
  }
  // A browser has no pull to refresh.
  return Platform.OS === 'web' ? <RefreshLink onPress={onRefresh} /> : null;
}

/** Stands in place of the categories. */
export const EmptyList = ({ hasFailed, onRefresh }: { readonly hasFailed: boolean; readonly onRefresh: () => void }) =>
  hasFailed ? (
    <LoadFailed onRetry={onRefresh} />
  ) : (
    <View>
      <NoPromotions />
      <RefreshLink onPress={onRefresh} />
    </View>
  );

const styles = sheet({
  foot: { alignItems: 'center' },
  link: { paddingVertical: 14, paddingHorizontal: 24, fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  failed: { marginTop: 16, marginHorizontal: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
