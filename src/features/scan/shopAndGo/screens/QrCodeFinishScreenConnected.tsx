/*
 * Opens a ticket for the chosen store and address and shows its id as a QR code until the ticket
 * is confirmed. The tickets slice connects the parts: one hook requests the ticket on mount, the
 * button asks for its current state, and another hook moves on once the selector reports the
 * confirmation. Until there is a ticket, a box holds the loader, or a retry after a failed
 * creation.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVQRCode } from '@/components/media/ZOVQRCode';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToShopConfirmation } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useKeepScreenOn } from '@/platform/screen/useKeepScreenOn';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { Fact } from '../components/Fact';
import { ShopAndGoPage } from '../components/ShopAndGoPage';
import { shopAndGoFrame } from '../frame';
import { selectIsTicketConfirmed, selectTickets } from '../selectors';
import { createTicket, getTicket, hideErrorDialog, type Ticket } from '../ticketActions';
import { addressLine, dayOf, orderNumber } from '../ticketTexts';
import { markShopAndGoUsed } from '../tutorialFlag';

/** The QR code that an employee scans when the customer hands over the cart. */
function QrCodeFinish() {
  const dispatch = useAppDispatch();
  const { ticket, isLoaded, isChecking, hasCreationFailed, orderNotConfirmed } = useAppSelector(selectTickets);
  // Retrying goes straight to a new request, without the check that the hook makes on mount.
  const open = useOpenTicket();
  useLeaveOnceConfirmed();
  // Runs on mount, so reaching this screen already counts as use, whether or not the ticket is
  // confirmed later.
  useEffect(markShopAndGoUsed, []);
  // Keeps the code visible while the customer waits in line.
  useKeepScreenOn(useIsFocused() && isLoaded);

  // The answer comes back through the slice: a confirmation makes the hook above leave the screen,
  // while orderNotConfirmed opens the alert. Without a ticket there is no id to ask for, and the
  // press does nothing.
  const check = () => {
    if (ticket) dispatch(getTicket(ticket.id));
  };
  return (
    <ShopAndGoPage
      button={{ text: 'shop-and-go:qr-code:button', onPress: check, disabled: !isLoaded, loading: isChecking }}
    >
      <ZOVText v4 bold center accessibilityRole="header" textKey="shop-and-go:qr-code:header" style={styles.title} />
      <ZOVText v4 center textKey="shop-and-go:qr-code:body" style={styles.body} />
      {ticket ? (
        <TicketCode ticket={ticket} />
      ) : (
        <View style={styles.box}>
          {hasCreationFailed ? (
            <LoadFailed reason="error:connection" onRetry={open} />
          ) : (
            <ZOVLoader color="$primaryColorV2Colors" />
          )}
        </View>
      )}
      <ZOVAlert
        v4
        isVisible={orderNotConfirmed}
        title="shop-and-go:order-not-confirmed:title"
        text="shop-and-go:order-not-confirmed:text"
        onConfirm={() => dispatch(hideErrorDialog())}
        onConfirmText="shop-and-go:order-not-confirmed:confirm"
      />
    </ShopAndGoPage>
  );
}

/** Opens one ticket per visit and address: an employee may already have scanned its code. */
function useOpenTicket() {
  const dispatch = useAppDispatch();
  const { request, hasCreationFailed } = useAppSelector(selectTickets);
  const isConfirmed = useAppSelector(selectIsTicketConfirmed);
  const storeId = useAppSelector(({ shopStore }) => shopStore.storeInfo.storeId);
  // Undefined while no address is selected.
  const addressId = useAppSelector(({ userAddresses }) => userAddresses.selected?.id);
  // Kept apart from the effect event below, because the retry button needs it and an effect event
  // may be called only from effects.
  const open = () => void dispatch(createTicket({ storeId, addressId }));
  // Sees the store's latest values without making them dependencies, so a change in the slice
  // can't set off another creation by itself.
  const openIfNeeded = useEffectEvent(() => {
    // An earlier request counts only for the same store and address. After one for store 5 and
    // address 9, a return with address 9 keeps the ticket, while address 12 or a failed creation
    // opens another.
    const isOpen = request?.storeId === storeId && request?.addressId === addressId && !hasCreationFailed;
    // A confirmed ticket also prevents a new one, since the screen is about to move on.
    if (!isOpen && !isConfirmed) open();
  });
  // The empty list ties the check to mounting: it runs when the screen is entered and not when the
  // address or the request changes.
  useEffect(() => openIfNeeded(), []);
  return open;
}

/**
 * Needs the focus as well, because a screen stays mounted beneath those pushed on top of it. A
 * confirmation that arrives while it is covered waits until the focus returns, and coming back
 * with a confirmed ticket pushes the confirmation again.
 */
function useLeaveOnceConfirmed() {
  const isConfirmed = useAppSelector(selectIsTicketConfirmed);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isConfirmed && isFocused) pushToShopConfirmation();
  }, [isConfirmed, isFocused]);
}

/**
 * The code carries the ticket's id, while the order number below it is there for people to read.
 * The schedule entry has no value, so it appears as a label alone.
 */
const TicketCode = ({ ticket }: { readonly ticket: Ticket }) => (
  <>
    <ZOVQRCode isQrCodeValid qrCodeString={ticket.id}>
      <ZOVText v4 bold center textKey={orderNumber(ticket)} style={styles.number} />
    </ZOVQRCode>
    <View style={styles.facts}>
      <Fact name="shop-and-go:qr-code:delivery:date" value={dayOf(ticket.createdDate)} />
      <Fact name="shop-and-go:qr-code:schedule:content" />
      <Fact name="shop-and-go:qr-code:delivery" value={addressLine(ticket.address)} />
      <Fact name="shop-and-go:qr-code:frete" value={Money.reais(ticket.freight.price)} />
    </View>
  </>
);

export const QrCodeFinishScreenConnected = withBaseScreen(
  QrCodeFinish,
  shopAndGoFrame('shop-and-go:address-selection:header:title'),
);

/**
 * The wide letter spacing sets the digits of the order number apart, which helps when it is read
 * aloud.
 */
const styles = createStyles({
  title: { fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  body: { marginTop: 4, marginBottom: 16, fontSize: 16, lineHeight: 22, color: '$leadV2Colors' },
  // As high as the QR code that replaces it.
  box: { minHeight: 310, justifyContent: 'center' },
  number: { marginBottom: 8, fontSize: 26, lineHeight: 32, letterSpacing: 3, color: '$graphiteV2Colors' },
  facts: { gap: 6, marginTop: 16 },
});
