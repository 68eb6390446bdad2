/*
 * Shows the order number, the amount and the Pix code, and controls how the customer may leave.
 * The top bar's close button and the hardware back button run the same close function, which
 * either calls onClose or opens a question whose confirmation calls onExitOrder. The props not
 * used for display go to usePixPayment, which returns the function that sends the customer's
 * request for a check. PixCode reads its part of the state by the same basketId.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { BackHandler, View } from 'react-native';

import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { Reais } from '@/components/text/Reais';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getStoreColor } from '@/core/shop/storeTheme';
import { useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { pixBuyerValidate } from '../actions';
import { selectPixState } from '../PixReducer';
import { type PixPayment, usePixPayment } from '../usePixPayment';
import { PixCode } from './PixCode';

/**
 * Also takes the members of PixPayment, which are collected by the rest parameter and handed to
 * the hook unchanged.
 */
interface Props extends PixPayment {
  /** In reais; undefined when unknown. */
  readonly valueToBePaid: number | undefined;
  /** The order number shown to the customer; undefined until it is loaded. */
  readonly order1PId: string | number | undefined;
  /**
   * Decides the colour of the icons, buttons and loader.
   */
  readonly ecomType: ZOVEcomTypeEnum;
  /** Called when the customer gives up the purchase. */
  readonly onExitOrder: () => void;
  /** Closes the screen and keeps the order; without it the close button asks whether to give up the purchase. */
  readonly onClose?: () => void;
}

/**
 * Common beginnings of the text keys below; the part after the last colon is added where they are
 * used.
 */
const COMPLETED = 'payment:pix-payment:completed-order';
const ALERT = 'payment:pix-payment:quit-payment-alert';

/** Shown after an order was placed, until its Pix payment is made. */
export function BasePixScreen({ valueToBePaid, order1PId, ecomType, onExitOrder, onClose, ...payment }: Props) {
  const navigation = useNavigation();
  const storeColor = getStoreColor(ecomType);
  const color = styleText(storeColor);
  // True once an order error is stored, for example when the time to pay has ended. The question
  // about quitting then disappears even if it was open, since isQuitting alone does not show it.
  const isOver = useAppSelector((state) => !!selectPixState(state, payment.basketId).pixOrderError);
  const [isQuitting, setQuitting] = useState(false);
  // The check goes through this function instead of a plain dispatch, so it stays with the hook
  // that follows this payment.
  const send = usePixPayment(payment);

  // Without onClose nothing is left yet: the question opens, and the order stays until the
  // customer confirms.
  const close = useCallback(() => (onClose ? onClose() : setQuitting(true)), [onClose]);
  useLayoutEffect(() => {
    // A swipe back would leave the screen without passing through close.
    navigation.setOptions({ gestureEnabled: false });
    // The handler is stored in the params, so the effect must run again when close changes, or the
    // button would call an old one.
    navigation.setParams({
      topBar: {
        backButtonIcon: 'close',
        backButtonIconSize: 16,
        title: { text: 'payment:pix-payment-screen:screen-title' },
        rightButtons: [{ component: () => <ZOVIcon name="safe_enviroment" size={30} color={color} /> }],
        onBackButtonPress: close,
      },
    } as never);
  }, [navigation, color, close]);
  // Listens only while the screen has focus: a screen under another one stays mounted and would
  // otherwise take the back presses meant for the upper one. The callback is memoized, as
  // useFocusEffect runs again for each new function.
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        close();
        // Tells the system that the press was handled; without it the default way back would
        // follow, after close had already run.
        return true;
      });
      return () => subscription.remove();
    }, [close]),
  );

  function quit() {
    setQuitting(false);
    // Runs in a later task, so the question is told to close before the exit starts to change the
    // state and possibly the screen.
    setTimeout(onExitOrder);
  }

  // Unknown values leave gaps instead of blocking the page. Without an order number the middle
  // part of the sentence is false and drops out, leaving parts 1 and 3. Without an amount its
  // label is missing, while Reais still gets the undefined value.
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVText
        v4
        bold
        center
        accessibilityRole="header"
        textKey="payment:pix-payment:payment-received"
        style={styles.received}
      />
      <ZOVTextBlock
        v4
        textContainerStyle={styles.sentence}
        commonTextStyle={styles.text}
        texts={[
          { textKey: `${COMPLETED}:part-1` },
          order1PId !== undefined && { bold: true, textKey: `${COMPLETED}:part-2`, textParams: { order1PId } },
          { textKey: `${COMPLETED}:part-3` },
        ]}
      />
      <View style={styles.way}>
        <ZOVIcon name="pix" size={40} color={color} />
        <ZOVText v4 semiBold textKey="payment:pix-payment:pay-with-pix" style={styles.title} />
      </View>
      <View style={styles.amount}>
        {valueToBePaid !== undefined && <ZOVText v4 textKey="payment:pix-payment:being-paid" style={styles.text} />}
        <Reais value={valueToBePaid} size={18} />
      </View>
      <PixCode
        basketId={payment.basketId}
        storeColor={storeColor}
        onValidate={() => send(pixBuyerValidate(payment.basketId))}
      />
      <ZOVAlert
        v4
        isVisible={isQuitting && !isOver}
        title={`${ALERT}:title`}
        text={`${ALERT}:text`}
        onConfirm={quit}
        onCancel={() => setQuitting(false)}
      />
    </ZOVScrollView>
  );
}

/**
 * The page fills narrow screens and is centred at 600 on wider ones. The amount may wrap below its
 * label when the text is large.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN, paddingVertical: 24 },
  received: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  sentence: { alignSelf: 'center', maxWidth: 300, marginTop: 4, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  way: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 16 },
  title: { flexShrink: 1, fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  amount: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: 8,
    marginTop: 4,
    marginBottom: 20,
  },
});
