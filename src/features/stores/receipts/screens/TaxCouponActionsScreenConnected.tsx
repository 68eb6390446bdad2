/*
 * Offers three month ranges and opens the list with the pressed one. The range travels as a route
 * parameter, the receipts through the shared state. Their loading starts here, since the list
 * screen requests them only on a retry.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToTaxCouponList } from '@/core/navigation/fidelityStack';
import { useAppDispatch } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { fetchCouponList } from '../actions';
import { MonthTypes } from '../MonthTypes';
import { receiptFrame } from './frame';

/**
 * Keys of `MonthTypes` in the order of the rows. `as const` keeps them as literal types, which the
 * lookup `MonthTypes[range]` needs.
 */
const ranges = ['CURRENT_MONTH', 'PREVIOUS_MONTH', 'LAST_THREE_MONTH'] as const;

/** Selects the months whose receipts are listed. */
function TaxCouponActionsScreen() {
  const dispatch = useAppDispatch();
  // One request serves all ranges, as the list filters by date later. `void` drops the result of
  // `dispatch`, because React takes an effect's return value for a cleanup function.
  useEffect(() => void dispatch(fetchCouponList()), [dispatch]);
  return (
    <View style={styles.page}>
      {ranges.map((range) => (
        <ZOVTouchable
          key={range}
          onPress={() => pushToTaxCouponList(MonthTypes[range])}
          accessibilityLabel={MonthTypes[range].title}
          activeOpacity={0.6}
          style={styles.row}
        >
          <ZOVText v4 accessible={false} textKey={MonthTypes[range].title} style={styles.title} />
          <ZOVIcon name="chevron-right" size={24} style={styles.chevron} />
        </ZOVTouchable>
      ))}
    </View>
  );
}

export const TaxCouponActionsScreenConnected = withBaseScreen(TaxCouponActionsScreen, receiptFrame);

const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: PAGE_MARGIN },
  row: {
    minHeight: 73,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 2,
    borderBottomColor: '$aluminumV2Colors',
  },
  title: { fontSize: 17, color: '$graphiteV2Colors' },
  chevron: { color: '$primaryColorV2Colors' },
});
