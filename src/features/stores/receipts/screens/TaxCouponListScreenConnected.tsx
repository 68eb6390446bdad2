/*
 * Narrows the loaded receipts to the chosen range and lists them under a header with its title and
 * dates. The receipts come from `state.taxCoupon`, which the month menu has asked to be filled;
 * this screen requests them only on a retry. Pressing a row opens the details by id or explains in
 * an alert that there is no digital receipt.
 */
import { useMemo, useState } from 'react';
import { FlatList, View } from 'react-native';

import { SkeletonCards } from '@/components/layout/Skeleton';
import { EmptyState } from '@/components/notices/EmptyState';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import type { Coupon } from '@/core/models/Coupon';
import { pushToTaxCouponDetails, type TaxCouponListParams } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchCouponList } from '../actions';
import { ReceiptRow } from '../components/ReceiptRow';
import { couponsIn } from '../couponsIn';
import { MonthTypes } from '../MonthTypes';
import { receiptFrame } from './frame';

/** The receipts of the selected months. */
function TaxCouponListScreen({ route }: ScreenProps<TaxCouponListParams>) {
  const dispatch = useAppDispatch();
  const { coupons, isLoadingCoupons, hasCouponsFailed } = useAppSelector(({ taxCoupon }) => taxCoupon);
  const [alertIsVisible, setAlertVisible] = useState(false);
  // The initializer runs at the first render only, so the title, the dates and the filter keep one
  // range even if the month changes while the list is open.
  const [range] = useState(() => route.params?.type ?? MonthTypes.CURRENT_MONTH);
  // Opening the alert renders the screen again, but doesn't repeat the filtering and sorting.
  const shown = useMemo(() => couponsIn(range, coupons), [range, coupons]);

  // Needs a digital version and an id. The comparison with undefined lets an id of 0 count.
  const open = ({ id, enableReceipt }: Coupon) => {
    if (enableReceipt && id !== undefined) pushToTaxCouponDetails(id);
    else setAlertVisible(true);
  };

  // Checks `shown` rather than `coupons`: after a failure, an empty month can't be told from one
  // that was not loaded. Receipts at hand stay visible despite the failure.
  if (hasCouponsFailed && shown.length === 0) {
    return <LoadFailed reason="error:connection" onRetry={() => dispatch(fetchCouponList())} />;
  }
  // The skeleton is part of the list's empty state, so the header is visible while loading, and a
  // reload doesn't hide receipts already shown.
  return (
    <>
      <FlatList
        data={shown}
        keyExtractor={({ id }, index) => String(id ?? index)}
        renderItem={({ item }) => <ReceiptRow coupon={item} onPress={() => open(item)} />}
        ListHeaderComponent={
          <View style={styles.header}>
            <ZOVText v4 medium center accessibilityRole="header" textKey={range.title} style={styles.title} />
            <ZOVText
              v4
              medium
              center
              textKey="tax-coupon:list:date-interval"
              textParams={{ ...range }}
              style={styles.dates}
            />
            <ZOVText v4 center textKey="tax-coupon:list:help" style={styles.help} />
          </View>
        }
        ListEmptyComponent={
          isLoadingCoupons ? (
            <SkeletonCards isFlat count={5} lines={['35%', '45%', '55%', '80%', '30%']} />
          ) : (
            <EmptyState text="tax-coupon:list:no-cards" button="common:goback" onPress={goBack} />
          )
        }
        contentContainerStyle={styles.page}
      />
      <ZOVAlert
        v4
        isVisible={alertIsVisible}
        text="tax-coupon:card:unavaible:message"
        onConfirmText="tax-coupon:card:unavaible:confirm"
        onConfirm={() => setAlertVisible(false)}
      />
    </>
  );
}

export const TaxCouponListScreenConnected = withBaseScreen(TaxCouponListScreen, receiptFrame);

/**
 * `flexGrow` lets the content fill the height of the list even if there are few rows or none.
 */
const styles = createStyles({
  page: { flexGrow: 1, width: '100%', maxWidth: 600, alignSelf: 'center' },
  header: {
    paddingTop: 24,
    paddingBottom: 20,
    paddingHorizontal: 24,
    borderBottomWidth: 1,
    borderBottomColor: '$aluminumV2Colors',
  },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  dates: { marginTop: 4, marginBottom: 12, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  help: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
