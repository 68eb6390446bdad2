/*
 * Shows how a seller's basket is delivered and saves the customer's choice of freight. Without
 * dynamic delivery it only displays the saved slot. Otherwise an editable card requests a
 * quotation if the basket has none, shows a loader meanwhile, and ends with the options or with an
 * error and a retry button. A read-only card never requests anything and shows just the selected
 * option. The store holds the quotation and saving states; local state covers the moments before
 * they catch up.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { Basket, QuotationOption } from '@/core/models/Basket';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { quotateDeliveryFreightStart, saveScheduleDelivery } from '../actions';
import { withSellerContext } from '../contexts';
import { useDeliveryEstimateTextProps } from '../useDeliveryEstimateTextProps';
import { useStoreColor } from '../useStoreColor';
import { useBasketSlot } from './sellerDelivery';
import { sellerStyles as common } from './sellerStyles';
import { ZOVQuotationOptionRadio } from './ZOVQuotationOptionRadio';

const select = (basket: Basket | undefined) => ({
  id: basket?.id,
  isDynamicDelivery: !!basket?.isDynamicDelivery,
  quotation: basket?.quotationOptions,
  schedule: basket?.schedule,
});

interface Own {
  readonly isReadOnly: boolean;
  /** The basket on which the choice is saved; defaults to the card's own. */
  readonly basketId?: string | number;
}

/**
 * A separate component, so that the slot's hooks run only for baskets without dynamic delivery. It
 * renders nothing if there is no text.
 */
function SavedSlot(basket: Pick<ReturnType<typeof select>, 'id' | 'schedule'>) {
  const schedule = useBasketSlot(basket);
  const text = useDeliveryEstimateTextProps({
    selectedDeliveryDay: schedule?.barrelDay,
    selectedInitialHour: schedule?.barrelHourIni,
    selectedEndHour: schedule?.barrelHourEnd,
    needFormatter: true,
  });
  return text ? <ZOVText v4 {...text} style={common.text} /> : null;
}

function Options({
  options,
  basketId,
  savedId,
  isReadOnly,
}: {
  readonly options: readonly QuotationOption[];
  readonly basketId: string | number | undefined;
  readonly savedId: number | null | undefined;
  readonly isReadOnly: boolean;
}) {
  const dispatch = useAppDispatch();
  // The null check matters when the basket has no id: two undefined values would otherwise look
  // like a save in progress.
  const isSaving = useAppSelector(({ cart }) => cart.savingSlotOf != null && cart.savingSlotOf === basketId);
  // Needed because the saved id still names the former option while a save is running. Without it
  // the mark would stay there until the answer.
  const [pressedId, setPressedId] = useState<number>();
  // While saving, the pressed option counts; afterwards the back-end's.
  const selectedId = isSaving ? pressedId : savedId;
  // Remembers the option before dispatching, so the mark can follow the press as soon as the store
  // reports the save.
  const choose = ({ methodId }: QuotationOption) => {
    setPressedId(methodId);
    dispatch(saveScheduleDelivery({ basketGroupId: basketId, selectedOption: methodId }));
  };
  // Read-only: only the selected option matters.
  const shown = isReadOnly ? options.filter(({ methodId }) => methodId === selectedId) : options;
  return shown.map((option) => (
    <ZOVQuotationOptionRadio
      key={option.methodId}
      option={option}
      isReadOnly={isReadOnly}
      isSelected={option.methodId === selectedId}
      onSelect={choose}
    />
  ));
}

/** Builds the selected freight option from the basket's own data. */
function savedOptions(schedule: ReturnType<typeof select>['schedule']): readonly QuotationOption[] {
  // Compares with null, so a method id of 0 remains valid. The cost of 0 is a filler that is never
  // seen, since read-only options show no price. Without a saved method the list is empty.
  const { intelipostMethodId: methodId, intelipostDeliveryEstimateBusinessDays: days } = schedule ?? {};
  return methodId == null ? [] : [{ methodId, cost: 0, estimateBusinessDays: days ?? 0 }];
}

/** Delivery of a seller's basket: the quoted freight options, or the saved slot. */
export const ZOVQuotationOptionSection = withSellerContext<ReturnType<typeof select>, Own>(function Quotation({
  id,
  isDynamicDelivery,
  quotation,
  schedule,
  isReadOnly,
  basketId = id,
}) {
  const dispatch = useAppDispatch();
  const color = useStoreColor();
  // A read-only card doesn't quote: a new quotation would drop the selected card's discount from the total.
  const isWaiting = isDynamicDelivery && !quotation && !isReadOnly;
  const isQuoting = useAppSelector(({ cart }) => cart.isQuotingFreight);
  // The first render happens before the effect has asked for a quotation, when nothing is being
  // quoted yet. This flag makes that render show the loader instead of a brief error.
  const [hasAsked, setHasAsked] = useState(false);
  // A seller's first product may be added after the freight was quoted.
  useEffect(() => {
    // Runs when the card starts waiting, not on every render. After a failure the card is still
    // waiting, so the effect doesn't fire again and repeated requests are left to the retry
    // button.
    if (!isWaiting) return;
    dispatch(quotateDeliveryFreightStart());
    setHasAsked(true);
  }, [dispatch, isWaiting]);

  // This exit has to stay below the hooks, as a basket may change its kind of delivery between
  // renders.
  if (!isDynamicDelivery) return <SavedSlot id={id} schedule={schedule} />;
  // A quotation goes first even on a read-only card; the saved method only fills in when there is
  // none.
  const options = quotation?.options ?? (isReadOnly ? savedOptions(schedule) : []);
  if (options.length > 0) {
    return (
      <Options options={options} basketId={basketId} savedId={schedule?.intelipostMethodId} isReadOnly={isReadOnly} />
    );
  }
  // From here on there are no options, and a read-only card has neither a loader nor an error to
  // offer.
  if (isReadOnly) return null;
  // A quotation that arrived without options isn't waiting, so it passes this check once quoting
  // has ended and gets the error below.
  if (isQuoting || (isWaiting && !hasAsked)) {
    return (
      <View style={styles.row}>
        <ZOVLoader color={color} size="small" />
        <ZOVText v4 semiBold textKey="cart:alert:loading-freight-options" style={common.title} />
      </View>
    );
  }
  const retry = () => dispatch(quotateDeliveryFreightStart());
  return (
    <View>
      <View style={styles.row}>
        <ZOVIcon name="info" size={20} style={styles.icon} />
        <ZOVText v4 semiBold textKey="cart:error:freight-quotation-error" style={common.title} />
      </View>
      <ZOVTouchable onPress={retry} accessibilityLabel="common:try-again" style={styles.retry}>
        <ZOVText v4 semiBold textKey="common:try-again" style={[common.link, { color }]} />
      </ZOVTouchable>
    </View>
  );
}, select);

/**
 * The retry button is 44 high for easy pressing, and only as wide as its text.
 */
const styles = createStyles({
  row: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { color: '$graphiteV2Colors' },
  retry: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
});
