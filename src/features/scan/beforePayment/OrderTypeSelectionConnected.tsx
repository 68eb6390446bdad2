/*
 * Lets the customer choose between eating at the counter and taking away, then picks the next step
 * before payment. The choice isn't kept in the component: pressing a card dispatches
 * changeOrderType, and the checked look comes back from order.isForTravel in the cart state. The
 * finish button reads that same state, so it acts on the choice that is shown. The exported screen
 * is the component wrapped by withBaseScreen.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ChoiceFrame } from '@/components/layout/ChoiceFrame';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { pushToAlcoholicQrCodeValidation, pushToBagSelection } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { MainButton } from '@/features/scan/frame/MainButton';
import { StepPage } from '@/features/scan/frame/StepPage';
import { changeOrderType } from '@/features/scan/scanCart/actions';
import { selectIsValidatingAlcohol, selectScanCartState } from '@/features/scan/scanCart/selectors';
import { validateCheckout } from '@/features/scan/scanPayment/actions';
import { selectIsValidatingCheckout } from '@/features/scan/scanPayment/selectors';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

interface Option {
  readonly icon: IconName;
  readonly label: TextKey;
  readonly isForTravel: boolean;
}

/**
 * The label also serves as the React key and the accessibility label of its card, so the two
 * labels must differ. brandSelect runs once, when the module loads.
 */
const options: readonly Option[] = [
  { icon: 'hot-coffee', label: 'scan-and-go:menu-coffee:order-type:eat-now', isForTravel: false },
  {
    icon: brandSelect<IconName>({ ru: 'paper-bag', ke: 'my-order' }),
    label: 'scan-and-go:menu-coffee:order-type:to-go',
    isForTravel: true,
  },
];

/** Asks whether the customer eats the coffee counter's products there or takes them away. */
function OrderTypeSelection({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanStoreId);
  const { order, hasAlcoholicBeverage, orderedCurrentCart } = useAppSelector(selectScanCartState);
  const isValidatingAlcohol = useAppSelector(selectIsValidatingAlcohol);
  const isBusy = useAppSelector(selectIsValidatingCheckout);
  // Reports the store after the first render and again when its id changes. sendToAnalytics is a
  // dependency too, so it needs a stable identity, or the report would be repeated.
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);

  // Alcohol is tested first, so it takes precedence even over a cart eaten at the counter. Without
  // it, a cart with no Geral group and isForTravel false goes straight to validateCheckout, while
  // the same cart with isForTravel true goes to bag selection. Only a missing group counts as no
  // Geral; an empty array would still lead to the bags.
  function proceed() {
    if (hasAlcoholicBeverage && isValidatingAlcohol) pushToAlcoholicQrCodeValidation();
    // A cart that is eaten at the counter needs no bags.
    else if (!orderedCurrentCart.Geral && !order.isForTravel) dispatch(validateCheckout());
    else pushToBagSelection();
  }

  return (
    <StepPage isCentred style={styles.page} foot={<MainButton text="scan:finish" loading={isBusy} onPress={proceed} />}>
      <ZOVText
        v4
        semiBold
        center
        accessibilityRole="header"
        textKey="scan-and-go:menu-coffee:order-type:instruction"
        style={styles.question}
      />
      <View style={styles.pair} role="radiogroup">
        {options.map(({ icon, label, isForTravel }) => {
          // Strict equality, so an order.isForTravel that is neither true nor false leaves both
          // cards unchecked.
          const isChosen = order.isForTravel === isForTravel;
          // One colour feeds the icon, the label and the frame, so the three change together.
          const color = styleText(isChosen ? '$primaryColorV2Colors' : '$primaryFontColor');
          return (
            <ZOVTouchable
              key={label}
              accessibilityRole="radio"
              accessibilityLabel={label}
              accessibilityState={{ checked: isChosen }}
              onPress={() => dispatch(changeOrderType(isForTravel))}
            >
              <ZOVCard base style={styles.card}>
                <ZOVIcon name={icon} size={43} color={color} />
                <ZOVText v4 semiBold center textKey={label} style={[styles.label, { color }]} />
                {isChosen && <ChoiceFrame style={[styles.frame, { borderColor: color }]} />}
              </ZOVCard>
            </ZOVTouchable>
          );
        })}
      </View>
    </StepPage>
  );
}

export const OrderTypeSelectionConnected = withBaseScreen(OrderTypeSelection);

const styles = createStyles({
  page: { gap: 32, paddingTop: 96 },
  question: { maxWidth: 326, fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  pair: { flexDirection: 'row', gap: 16 },
  card: { width: 136, minHeight: 136, alignItems: 'center', justifyContent: 'center', gap: 12 },
  label: { fontSize: 16, lineHeight: 20 },
  frame: { borderWidth: 2 },
});
