/*
 * Shows the cost of the chosen quantity, the customer's points and a counter. It holds no state: a
 * press reports the wanted quantity through `onChange`, and the caller passes it back with the
 * matching cost. The cost isn't compared with the balance here. While a redeem is running the
 * counter is dimmed and blocked twice, by `pointerEvents` for touches and in the handlers for
 * calls that arrive another way.
 */
import { View } from 'react-native';

import { ZOVOrby } from '@/components/offers/ZOVOrby';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVStarTypeEnum } from '@/core/enums/ZOVStarTypeEnum';
import { getText } from '@/core/getText';
import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import { withTheme } from '@/theme/withTheme';
import { addThousandSeparator } from '@/utils/addThousandSeparator';

import type { Balance } from '../../prize/actions';
import { pointsOf } from '../../prize/pointsOf';

interface Props {
  /**
   * Expected to be 1 or more, as the minus button doesn't go below 1.
   */
  quantity: number;
  /** Total for the quantity. */
  cost: number;
  /**
   * Null is shown as 0 points.
   */
  balance: Balance | null;
  /** Whether a redeem is running. */
  isBusy: boolean;
  /**
   * Gets the whole new quantity, not the difference. At 1 the minus button calls it with 1 again;
   * plus has no upper limit here, so a maximum is up to the caller.
   */
  onChange: (quantity: number) => void;
}

/**
 * Plural ending for the texts: 0 and 1 give none, 2 or more give "s". It needs a number, so the
 * balance goes through pointsOf for it, while the amount on the screen is the balance as it was
 * passed in.
 */
const plurify = (points: number) => (points > 1 ? 's' : '');

/** Quantity of prizes, with their cost and the customer's points. */
export const QuantityStep = ({ quantity, cost, balance, isBusy, onChange }: Props) => (
  <View style={styles.step}>
    <View style={styles.row}>
      <ZOVOrby type={ZOVStarTypeEnum.CHECKED_FILLED} accessible={false} style={styles.star} />
      <ZOVTextBlock
        v4
        texts={[
          { textKey: 'prize-detail:prize-redeem:cost:need-label' },
          {
            semiBold: true,
            textKey: getText('prize-detail:prize-redeem:cost:coins-amount', {
              amount: addThousandSeparator(cost),
              plurify: plurify(cost),
            }),
          },
        ]}
        commonTextStyle={styles.text}
      />
    </View>
    <ZOVText
      v4
      textKey="prize-detail:prize-redeem:user-balance"
      textParams={{ amount: balance ?? 0, plurify: plurify(pointsOf(balance) ?? 0) }}
      style={styles.text}
    />
    <ZOVText
      v4
      semiBold
      center
      textKey="prize-detail:prize-redeem:prize-amount:choose-amount"
      style={styles.question}
    />
    <View pointerEvents={isBusy ? 'none' : 'auto'} style={[styles.counter, isBusy && styles.dimmed]}>
      <ZOVCounter
        quantity={quantity}
        onPlus={() => !isBusy && onChange(quantity + 1)}
        onMinus={() => !isBusy && onChange(Math.max(1, quantity - 1))}
        iconStyle={styles.icon}
        iconWrapperStyle={styles.button}
        touchableStyle={styles.touch}
        quantityWrapperStyle={styles.quantityBox}
        quantityStyle={styles.quantity}
      />
    </View>
  </View>
);

/**
 * `touch` is larger than the `button` drawn in it, 56 against 44, which makes it easier to hit.
 * The minimum width of `quantityBox` keeps the buttons in place when the quantity goes from 9 to
 * 10. The outline and corners of the button are set under `ru` and `ke`, its size and background
 * for both.
 */
const styles = withTheme(
  {
    step: { gap: 8 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    star: { width: 24, height: 24 },
    text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
    question: { marginTop: 16, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
    counter: { alignItems: 'center' },
    dimmed: { opacity: 0.2 },
    touch: { width: 56, height: 56 },
    button: { width: 44, height: 44, backgroundColor: '$secondaryBackgroundColor' },
    icon: { color: '$primaryColorV2Colors' },
    quantityBox: { minWidth: 64, alignItems: 'center' },
    quantity: { fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  },
  {
    ru: { button: { borderRadius: 40, borderWidth: 2, borderColor: '$primaryColorV2Colors' } },
    ke: {
      button: {
        borderRadius: 4,
        borderWidth: 1,
        borderColor: '$lightGrayV2Colors',
        boxShadow: '0 1px 3px rgba(0, 0, 0, 0.12)',
      },
    },
  },
);
