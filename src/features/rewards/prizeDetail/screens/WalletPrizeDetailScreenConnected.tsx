/*
 * Shows a redeemed prize and lets the customer redeem it again or cancel it. The outer screen
 * reads type and id from the route, has the prize fetched and picks a card by the type that came
 * back. The inner component owns the sheets and hands the card its balance, busy flags and
 * callbacks. Redeeming goes through the store: the card or the modal triggers the action, and a
 * selector reports that it is in progress.
 */
import { useEffect, useState } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVPrizeTypeEnum as TYPE } from '@/core/enums/ZOVPrizeTypeEnum';
import { Form } from '@/core/form/Form';
import { selectFieldValue, selectIsFormValid } from '@/core/form/selectors';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import type { WalletPrizeParams } from '@/core/navigation/walletStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';

import { fetchPromoInfo } from '../../memberGetMember/actions';
import { selectAboutHtml } from '../../memberGetMember/selectors';
import { redeemPrizeWallet } from '../../prizeRedeem/actions';
import { ZOVActivatePrizeModal } from '../../prizeRedeem/modal/ZOVActivatePrizeModal';
import { selectIsRedeemingPrize } from '../../prizeRedeem/selectors';
import type { PrizeDetail } from '../../wallet/WalletService';
import { ZOVWalletPrizeDetailCardBonus } from '../cards/ZOVWalletPrizeDetailCardBonus';
import { ZOVWalletPrizeDetailCardMGM } from '../cards/ZOVWalletPrizeDetailCardMGM';
import { ZOVWalletPrizeDetailCardProduct } from '../cards/ZOVWalletPrizeDetailCardProduct';
import { ZOVWalletPrizeDetailCardService } from '../cards/ZOVWalletPrizeDetailCardService';
import { ZOVWalletPrizeDetailCardVoucher } from '../cards/ZOVWalletPrizeDetailCardVoucher';
import { PrizeDetailContentLoader } from '../parts/PrizeDetailContentLoader';
import { useCancelation } from '../useCancelation';
import { useFreshBalance } from '../useFreshBalance';
import { usePrizeDetail } from '../usePrizeDetail';

/**
 * The Form and the selectors in RedeemModal must use this same name, or the modal would read the
 * fields of another form.
 */
const FORM = 'updateData';

/**
 * The cards share the service card's type, so one element with one set of props can draw each of
 * them.
 */
const cards: Readonly<Record<TYPE, typeof ZOVWalletPrizeDetailCardService>> = {
  [TYPE.PRODUCT]: ZOVWalletPrizeDetailCardProduct,
  [TYPE.VOUCHER]: ZOVWalletPrizeDetailCardVoucher,
  [TYPE.SERVICE]: ZOVWalletPrizeDetailCardService,
  [TYPE.BONUS]: ZOVWalletPrizeDetailCardBonus,
  [TYPE.MGM]: ZOVWalletPrizeDetailCardMGM,
};

/** Page of a redeemed prize. */
function PrizeDetailScreen({ route, sendToAnalytics }: ScreenProps<WalletPrizeParams>) {
  // The params can be missing; empty strings then keep the hooks below running with defined
  // values.
  const { redeemType = '', redeemId = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { prize, isLoading } = usePrizeDetail(redeemType, redeemId);

  // Taken from the route and not from the loaded prize, so the effect below need not wait for the
  // answer.
  const isInvitation = redeemType === TYPE.MGM;
  useEffect(() => {
    // Invitations report a screen name of their own; the other types pass null.
    sendToAnalytics(isInvitation ? { screenName: FIDELITY_STACK.SCREEN.MGM_PRIZE_DETAIL } : null);
    if (isInvitation) dispatch(fetchPromoInfo());
  }, [dispatch, sendToAnalytics, isInvitation]);

  // The back-end may know types that this version of the app doesn't.
  const Card = prize.type && (cards as Partial<typeof cards>)[prize.type];
  // isLoading stays true while the prize has no type, so this means that a type arrived which has
  // no card. For the type milhas, isLoading is false and Card is undefined, which makes isUnknown
  // true.
  const isUnknown = !isLoading && !Card;
  useEffect(() => {
    // Leaving and showing the toast are side effects and can't happen during render. Depending on
    // isUnknown alone keeps further renders from going back a second time.
    if (!isUnknown) return;
    goBack();
    ToastrService.show('common:prize-not-found');
  }, [isUnknown]);

  if (isLoading) return <PrizeDetailContentLoader />;
  // Null covers the moment between finding an unknown type and leaving the screen.
  return Card ? <LoadedPrize prize={prize} Card={Card} /> : null;
}

/** A loaded prize with its actions. Reloading remounts it, which closes its sheets. */
function LoadedPrize({ prize, Card }: { prize: PrizeDetail; Card: typeof ZOVWalletPrizeDetailCardService }) {
  const dispatch = useAppDispatch();
  // Just a service makes the hook fetch the points. For other types it returns what the store
  // already holds, which may be null.
  const balance = useFreshBalance(prize.type === TYPE.SERVICE);
  const aboutHtml = useAppSelector(selectAboutHtml);
  const isRedeemingPrize = useAppSelector(selectIsRedeemingPrize);
  const [isRedeemOpen, setRedeemOpen] = useState(false);
  // Supplies the alert, the function that opens it and the busy flag; the alert is rendered next
  // to the card.
  const cancelation = useCancelation(prize);
  return (
    <>
      <Card
        {...prize}
        balance={balance}
        aboutHtml={aboutHtml}
        // A bonus exists once, so no quantity is asked for.
        onRedeemPress={() => (prize.type === TYPE.BONUS ? dispatch(redeemPrizeWallet({}, 1)) : setRedeemOpen(true))}
        onCancelationPress={cancelation.ask}
        isProcessingPayment={isRedeemingPrize}
        isProcessingCancelation={cancelation.isBusy}
      />
      {cancelation.alert}
      <Form name={FORM}>
        <RedeemModal prize={prize} balance={balance} isVisible={isRedeemOpen} onClose={() => setRedeemOpen(false)} />
      </Form>
    </>
  );
}

interface RedeemModalProps {
  prize: PrizeDetail;
  /**
   * Null while the points are unknown, which includes a failed fetch.
   */
  balance: ReturnType<typeof useFreshBalance>;
  isVisible: boolean;
  onClose: () => void;
}

/**
 * Reads the form's fields here and not in LoadedPrize, so typing a phone number doesn't render the
 * card again. It must be rendered for the form called FORM, whose values and validity it passes to
 * the modal.
 */
function RedeemModal({ prize, balance, isVisible, onClose }: RedeemModalProps) {
  const dispatch = useAppDispatch();
  const email = useAppSelector(selectUser)?.email ?? '';
  // Undefined until the field has a value; the modal gets an empty string instead.
  const cellPhone = useAppSelector((state) => selectFieldValue(state, FORM, 'cellPhone') as string | undefined);
  const isFormValid = useAppSelector((state) => selectIsFormValid(state, FORM));
  const isRedeemingPrize = useAppSelector(selectIsRedeemingPrize);
  return (
    <ZOVActivatePrizeModal
      isVisible={isVisible}
      coins={Number(prize.value)}
      shouldUpdateData={!!prize.updateData}
      userData={{ cellPhone: cellPhone ?? '', email, orbyBalance: balance, isFormValid }}
      isRedeemingPrize={isRedeemingPrize}
      onCloseModal={onClose}
      onRedeemPress={(data, quantity) => dispatch(redeemPrizeWallet(data, quantity))}
    />
  );
}

/**
 * PrizePage pads the bottom edge and brings its own header, so the base screen adds neither a
 * bottom inset nor a top bar; otherwise both would appear twice.
 */
export const WalletPrizeDetailScreenConnected = withBaseScreen(PrizeDetailScreen, {
  layout: { statusBar: { barStyle: 'dark-content' }, forceSafeAreaViewInset: { bottom: 'never' }, hasTabBar: false },
  topBar: { visible: false },
});
