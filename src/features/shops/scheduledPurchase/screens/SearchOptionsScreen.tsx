import { useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToSearchSliInput } from '@/core/navigation/scheduledPurchaseStack';
import { useAppDispatch } from '@/core/state';
import { fetchMyOrders } from '@/features/orders/myOrders/actions';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

/** Ways to find products for a scheduled purchase. */
function SearchOptions() {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const options = [
    {
      title: 'scheduled-purchase:search-options:search-sli-card',
      mark: <ZOVIcon name="search" size={24} style={styles.icon} />,
      open: pushToSearchSliInput,
    },
    {
      title: 'scheduled-purchase:search-options:my-orders-card',
      mark: <ZOVText v4 bold textKey="common:see-more" style={styles.more} />,
      open: () => dispatch(fetchMyOrders()),
    },
  ];
  return (
    <ZOVScrollView contentContainerStyle={[styles.page, { paddingTop: height / 10 }]}>
      <ZOVText v4 bold textKey="scheduled-purchase:search-options:description" style={styles.text} />
      {options.map(({ title, mark, open }) => (
        <ZOVTouchable key={title} onPress={open} activeOpacity={0.8} accessibilityLabel={title}>
          <ZOVCard base style={styles.card}>
            <ZOVText v4 bold textKey={title} style={styles.title} />
            <View style={styles.mark}>{mark}</View>
          </ZOVCard>
        </ZOVTouchable>
      ))}
    </ZOVScrollView>
  );
}

export const SearchOptionsScreen = withBaseScreen(SearchOptions, {
  topBar: { title: { text: 'scheduled-purchase:search-options:title' } },
  layout: { hasTabBar: false },
});

const styles = createStyles({
  page: { paddingHorizontal: PAGE_MARGIN, paddingBottom: 24, gap: 12 },
  text: { marginBottom: 12, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { minHeight: 64, padding: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  mark: { flexShrink: 0 },
  icon: { color: '$primaryColorV2Colors' },
  more: { fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
});
