/*
 * Shows the subtotal, freight, savings, coupon and total of one basket. The selector copies the
 * amounts and derives two flags from the basket, and the component then narrows the freight flag
 * by the kind of store that is running. The resulting freight text drives three things: the
 * visible row, its alert style and the spoken announcement. Nothing is added up here, so the rows
 * needn't sum to the total.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useSpokenChange } from '@/components/hooks/useSpokenChange';
import { AmountRow } from '@/components/layout/AmountRow';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVCreationTypeEnum } from '@/core/enums/ZOVCreationTypeEnum';
import { getText, type TextKey } from '@/core/getText';
import type { Basket } from '@/core/models/Basket';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { withSellerContext } from '../contexts';
import { DiscountCouponRow } from './DiscountCouponRow';
import { sellerStyles as common } from './sellerStyles';

/**
 * Missing savings become 0, which hides their row, while the other amounts stay undefined. Freight
 * counts as open only for dynamic delivery without a schedule. A missing basket still has the
 * coupon row, as its creation type differs from the marketplace's.
 */
const select = (basket: Basket | undefined) => ({
  subtotal: basket?.subtotal,
  saved: basket?.savedWithoutFreight ?? 0,
  freight: basket?.freightPricePromotion,
  total: basket?.totalPricePromotion,
  isFreightOpen: !!basket?.isDynamicDelivery && !basket.schedule,
  // Other sellers accept no coupons.
  hasCoupon: basket?.creationType !== ZOVCreationTypeEnum.MARKETPLACE,
});

interface Props extends ReturnType<typeof select> {
  readonly isReadOnly?: boolean;
  /** The customer tried to continue without a freight option. */
  readonly isShowingAlert?: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * Only an exact 0 gives the text key for free freight. An unknown freight must not match it, or
 * the customer would be promised free delivery.
 */
const freightText = (freight: Props['freight']) => (freight === 0 ? 'cart:free' : Money.reais(freight));

/** Prices of a basket; all amounts come from the back-end. */
export const SellerPricingInformationCard = withSellerContext<
  ReturnType<typeof select>,
  Pick<Props, 'isReadOnly' | 'isShowingAlert' | 'wrapperStyle'>
>(function PricingInformation(props) {
  // The freight and its flag are not unpacked here, because the local constants with the same
  // names hold the derived values.
  const { subtotal, saved, total, hasCoupon, isReadOnly = false, wrapperStyle } = props;
  // Only the grocery store lets customers choose a seller's freight. In the others it may stay unknown.
  const isFreightOpen = !checkIsDepartment(useAppSelector(selectCurrentRunning)) && props.isFreightOpen;
  // The result is either a text key or a formatted amount, and both the row and the announcement
  // accept either. An open freight hides the amount that the basket carries: even with a freight
  // of 0 the row asks for a choice and doesn't say free. An empty text drops the row and the
  // announcement.
  const freight = isFreightOpen ? 'cart:unselected:freight' : freightText(props.freight);
  // The read-only card lies above the cart, which already announces changes.
  useSpokenChange(isReadOnly || !freight ? '' : `${getText('cart:freight')}: ${getText(freight)}`);
  // The alert only has an effect while the choice is open, so the emphasis disappears once the
  // basket has a schedule, even if the parent still passes the flag.
  const isFreightMissing = isFreightOpen && props.isShowingAlert;
  const amount = (textKey: string) => <ZOVText v4 textKey={textKey} style={common.value} />;
  const name = (textKey: TextKey) => <ZOVText v4 textKey={textKey} style={common.text} />;
  return (
    <View style={wrapperStyle}>
      <View style={styles.lines}>
        <AmountRow label={name('cart:subtotal')} amount={amount(Money.reais(subtotal))} />
        {!!freight && (
          <AmountRow
            label={name('cart:freight')}
            amount={
              <ZOVText
                v4
                semiBold={isFreightMissing}
                textKey={freight}
                style={[common.value, isFreightMissing && styles.missing]}
              />
            }
          />
        )}
        {saved > 0 && (
          <AmountRow
            style={styles.top}
            label={
              <>
                {name('cart:discount:spared')}
                <ZOVText v4 textKey="cart:discount:description" style={common.small} />
              </>
            }
            amount={<ZOVText v4 medium textKey={`- ${Money.reais(saved)}`} style={common.value} />}
          />
        )}
        {hasCoupon && <DiscountCouponRow isReadOnly={isReadOnly} />}
      </View>
      <View style={common.line} />
      <AmountRow
        label={name('common:total')}
        amount={<ZOVText v4 semiBold textKey={Money.reais(total)} style={[common.value, styles.total]} />}
      />
    </View>
  );
}, select);

/**
 * The savings row aligns to the top because its label holds two texts.
 */
const styles = createStyles({
  lines: { gap: 8 },
  top: { alignItems: 'flex-start' },
  missing: { color: '$errorRed' },
  total: { fontSize: 16 },
});
