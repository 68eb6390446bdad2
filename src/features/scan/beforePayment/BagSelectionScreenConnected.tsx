/*
 * Lets the customer choose a number of bags, shows what they cost and hands the number over on
 * continuing. The count is local and is taken from the cart when its product list changes. Plus
 * and minus change only this local count; the cart learns of it through
 * updateBagsAndValidateCheckout, which also starts the check of the checkout.
 */
import { useEffect, useState } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { ZOVCounter } from '@/features/checkout/cart/counter/ZOVCounter';
import { MainButton } from '@/features/scan/frame/MainButton';
import { StepPage } from '@/features/scan/frame/StepPage';
import { BAG_ID } from '@/features/scan/scanCart/bag';
import { selectScanCart } from '@/features/scan/scanCart/selectors';
import { updateBagsAndValidateCheckout } from '@/features/scan/scanPayment/actions';
import { selectIsValidatingCheckout } from '@/features/scan/scanPayment/selectors';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { CarrierBag } from './CarrierBag';

/** Price of one bag in reais. */
const BAG_PRICE = 0.08;

/** Asks how many bags the customer wants to buy. */
function BagSelection({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectScanCart);
  const isBusy = useAppSelector(selectIsValidatingCheckout);
  const storeId = cart?.storeId;
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);

  const lines = cart?.productList;
  // Never falls below 0, since the minus button goes through Math.max. The total follows from it:
  // 4 bags at 0.08 make 0.32.
  const [count, setCount] = useState(0);
  // The product list that count was last taken from. It starts as undefined, so a list that is
  // there at the first render counts as new and its bags are taken over.
  const [seenLines, setSeenLines] = useState<typeof lines>();
  // Compares by reference while rendering. React then renders again before showing anything, so
  // the customer doesn't see the old count for a moment, as could happen with an effect. Without
  // this condition, setting state here would repeat without end.
  if (lines !== seenLines) {
    setSeenLines(lines);
    // A list with a line of 3 bags sets the count to 3. A list without bags leaves the count
    // alone, so 2 bags already chosen here survive a change of the cart.
    setCount(lines?.find(({ id }) => id === BAG_ID)?.quantity ?? count);
  }

  const proceed = () => {
    // A press during the validation is ignored, so the checkout isn't validated twice at once. A
    // count of 0 is passed on like any other, which is how bags chosen earlier can be taken back.
    if (!isBusy) dispatch(updateBagsAndValidateCheckout(count));
  };
  return (
    <StepPage
      isCentred
      style={styles.page}
      foot={<MainButton text="common:continue" loading={isBusy} onPress={proceed} />}
    >
      <ZOVText v4 center accessibilityRole="header" textKey="bag-selection:need:bags" style={styles.question} />
      <CarrierBag />
      <ZOVTextBlock
        v4
        commonTextStyle={styles.text}
        texts={[
          { textKey: 'bag-selection:disposable' },
          { textKey: Money.reais(BAG_PRICE), semiBold: true, style: styles.amount },
          { textKey: 'bag-selection:unit:each' },
        ]}
      />
      <ZOVCounter
        quantity={count}
        onPlus={() => setCount(count + 1)}
        onMinus={() => setCount(Math.max(0, count - 1))}
        iconSize={28}
        iconStyle={styles.icon}
        touchableStyle={styles.touch}
        iconWrapperStyle={styles.circle}
        quantityWrapperStyle={styles.quantityBox}
        quantityStyle={styles.quantity}
      />
      <ZOVText
        v4
        semiBold
        textKey="bag-selection:total:value"
        textParams={{ value: Money.reais(BAG_PRICE * count) }}
        style={styles.total}
      />
    </StepPage>
  );
}

export const BagSelectionScreenConnected = withBaseScreen(BagSelection);

const styles = createStyles({
  page: { gap: 20 },
  question: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  amount: { color: '$graphiteV2Colors' },
  touch: { width: 72, height: 72 },
  circle: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 2,
    borderColor: '$primaryColorV2Colors',
    backgroundColor: 'transparent',
  },
  icon: { color: '$primaryColorV2Colors' },
  quantityBox: { minWidth: 72, alignItems: 'center' },
  quantity: { fontSize: 40, lineHeight: 48, color: '$graphiteV2Colors' },
  total: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
});
