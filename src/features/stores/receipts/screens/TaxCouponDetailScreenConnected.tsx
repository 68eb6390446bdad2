/*
 * Looks up the receipt by the route's id among those already loaded, turns it into HTML and shows
 * it in a web view. It requests nothing itself, so a receipt that is not in the state leads to a
 * text instead.
 */
import { useMemo } from 'react';

import { ZOVWebView } from '@/components/media/ZOVWebView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { TaxCouponDetailParams } from '@/core/navigation/fidelityStack';
import { useAppSelector } from '@/core/state';
import { BRAND } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';

import { templateCoupon } from '../templateCoupon';
import { receiptFrame } from './frame';

/** A receipt as the till printed it. */
function TaxCouponDetailScreen({ route }: ScreenProps<TaxCouponDetailParams>) {
  const { idCoupon } = route.params ?? {};
  const receipt = useAppSelector(({ taxCoupon }) => taxCoupon.coupons.find(({ id }) => id === idCoupon));
  // Keeps the same object, and doesn't build the page again, until the lookup gives another
  // receipt.
  const source = useMemo(() => receipt && { html: templateCoupon(receipt, BRAND) }, [receipt]);
  if (!source) return <ZOVText v4 center textKey="tax-coupon:list:no-cards" style={styles.missing} />;
  return <ZOVWebView source={source} title={getText('tax-coupon:title')} />;
}

export const TaxCouponDetailScreenConnected = withBaseScreen(TaxCouponDetailScreen, receiptFrame);

const styles = createStyles({
  missing: { marginTop: 50, marginHorizontal: 24, fontSize: 14, lineHeight: 20, color: '$errorRed' },
});
