/*
 * Draws the cashback part of the wallet from the shared wallet state and keeps that state fresh. A
 * hook dispatches the fetch, and the balance card and the list of movements then read the result
 * from the store by themselves, without props. An undefined balance is the common sign that
 * nothing has loaded yet, and both show placeholders for it. A failed fetch replaces the two with
 * a retry link, while the redeem sheet stays mounted beside them. Pressing the redeem button just
 * sets the sheet's step in the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { Bone } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { RetryLink } from '@/components/lists/RetryLink';
import { ZOVErrorFeedback } from '@/components/notices/ZOVErrorFeedback';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVVoucherRedeemStepEnum } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import { pushToCashbackInfoScreen, pushToTransactionCashback } from '@/core/navigation/walletStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { fetchCashbackResume, updateVoucherRedeemStep } from '../actions';
import { VoucherRedeemSection } from '../redeem/VoucherRedeemSection';
import { selectCashbackSummary, selectWallet } from '../selectors';
import { ZOVCashbackTransation } from './ZOVCashbackTransation';

/**
 * Fetches the cashback when the wallet gets the focus, and when closing another open wallet has emptied the state they
 * share.
 */
function useFreshCashback() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Tests for undefined alone: a null balance counts as loaded, so it neither shows placeholders
  // nor triggers another fetch.
  const isEmpty = useAppSelector(selectWallet).cashbackResume.balance === undefined;
  // Starts with the current value, so on mount the second effect sees no change and leaves the
  // fetch to the first one. Starting with false would fetch twice when the wallet opens empty.
  const wasEmpty = useRef(isEmpty);
  // Runs on mount and whenever focus changes, but dispatches just when focus is gained, so coming
  // back from another screen reloads the balance.
  useEffect(() => {
    if (isFocused) dispatch(fetchCashbackResume());
  }, [dispatch, isFocused]);
  // Handles a balance that vanishes while this screen keeps the focus, which the effect above
  // can't notice because isFocused stays true.
  useEffect(() => {
    if (isFocused && isEmpty && !wasEmpty.current) dispatch(fetchCashbackResume());
    // Recorded after the check and also without focus. If the state is emptied in the background,
    // the return of focus therefore causes one fetch, from the effect above, and not two.
    wasEmpty.current = isEmpty;
  }, [dispatch, isFocused, isEmpty]);
}

/** The customer's cashback, its latest movements, and the sheet that makes a voucher of it. */
export function CashbackSection() {
  useFreshCashback();
  const dispatch = useAppDispatch();
  // A falsy summary leaves out the line of text below the title.
  const summary = useAppSelector(selectCashbackSummary);
  // With errors.cashbackPreview set, the failure view takes the place of both cards, even if an
  // earlier balance is still in the state.
  const { errors } = useAppSelector(selectWallet);
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <ZOVText v4 semiBold accessibilityRole="header" textKey="wallet:cashback:title" style={styles.title} />
        <ZOVLink v4 semiBold text="common:know-more" onPress={pushToCashbackInfoScreen} style={styles.link} />
      </View>
      {!!summary && <ZOVText v4 textKey={summary} style={styles.text} />}
      {errors.cashbackPreview ? (
        <View style={styles.failure}>
          <ZOVErrorFeedback description="wallet:cashback:description:request-error" />
          <RetryLink onPress={() => dispatch(fetchCashbackResume())} />
        </View>
      ) : (
        <>
          <Balance />
          <LastTransactions />
        </>
      )}
      {/* Shows a redeem's outcome even if the new balance can't be loaded. */}
      <VoucherRedeemSection />
      <View aria-hidden style={styles.line} />
    </View>
  );
}

/**
 * Shows the balance with a smaller currency sign, and the button that opens the redeem sheet at
 * its first step, the choice of a value.
 */
function Balance() {
  const dispatch = useAppDispatch();
  const { balance } = useAppSelector(selectWallet).cashbackResume;
  if (balance === undefined) return <Bone style={styles.waiting} />;
  // Splits the formatted text so that its parts can be styled apart: 10 reais give "R$ 10,00",
  // hence the sign "R$" and the amount "10,00". The space is put back after the sign when
  // rendering. The defaults keep both parts strings if the text has no second part.
  const [sign = '', amount = ''] = Money.reais(balance).split(' ');
  return (
    <View style={styles.balance}>
      <View aria-hidden style={styles.ring} />
      <ZOVText v4 textKey="wallet:cashback:available-balance" style={styles.label} />
      <ZOVTextBlock
        v4
        commonTextStyle={styles.amount}
        texts={[
          { textKey: `${sign} `, semiBold: true, style: styles.sign },
          { textKey: amount, bold: true },
        ]}
      />
      <ZOVTouchable
        onPress={() => dispatch(updateVoucherRedeemStep(ZOVVoucherRedeemStepEnum.VALUE_SELECTOR))}
        accessibilityLabel="wallet:cashback:redeem-button"
        style={styles.button}
      >
        <ZOVText v4 semiBold textKey="wallet:cashback:redeem-button" style={styles.buttonText} />
      </ZOVTouchable>
    </View>
  );
}

/**
 * Waits on the balance, not on its own list, so that both cards leave their placeholders together
 * and a response without transactions isn't taken for a pending one.
 */
function LastTransactions() {
  const { balance, transactions = [] } = useAppSelector(selectWallet).cashbackResume;
  if (balance === undefined) {
    return (
      <View>
        <View style={styles.head}>
          <Bone style={styles.waitingTitle} />
        </View>
        <Bone style={styles.waitingList} />
      </View>
    );
  }
  // Without movements the heading and the link to the full list disappear as well.
  if (transactions.length === 0) return null;
  // The id becomes the React key, and "reversal" is passed on under the name isReversal; the other
  // fields go through unchanged. The dividing line starts at the second row, where "at" is 1.
  return (
    <View>
      <View style={styles.head}>
        <ZOVText
          v4
          semiBold
          accessibilityRole="header"
          textKey="wallet:cashback:last-transactions"
          style={styles.subtitle}
        />
        <ZOVLink
          v4
          semiBold
          text="wallet:cashback:more-transactions"
          onPress={pushToTransactionCashback}
          style={styles.link}
        />
      </View>
      <ZOVCard base style={styles.list}>
        {transactions.map(({ id, reversal, ...movement }, at) => (
          <View key={id} style={at > 0 && styles.next}>
            <ZOVCashbackTransation {...movement} isReversal={reversal} />
          </View>
        ))}
      </ZOVCard>
    </View>
  );
}

/**
 * Several sizes depend on each other. The link's padding and line height add up to 12 + 20 + 12 =
 * 44, the minimum height of "head". The negative margin of "text" cancels the section's gap of 12,
 * which pulls the summary up to the title. The divider's top margin of 12 plus that gap makes 24,
 * equal to its bottom margin. The ring is a circle because its radius is half of 220, and the
 * card's hidden overflow cuts off what sticks out.
 */
const styles = createStyles({
  section: { gap: 12 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
  title: { flexShrink: 1, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  subtitle: { flexShrink: 1, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  link: { paddingVertical: 12, fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  text: { marginTop: -12, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  failure: { alignItems: 'center' },
  waiting: { height: 148, borderRadius: '$defaultBorderRadiusV2Borders' },
  waitingTitle: { width: 140, height: 20, borderRadius: 4 },
  waitingList: { height: 138, borderRadius: '$defaultBorderRadiusV2Borders' },
  balance: {
    minHeight: 132,
    padding: 16,
    overflow: 'hidden',
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$primaryDarkColorV2Colors',
  },
  ring: {
    position: 'absolute',
    top: -70,
    right: -60,
    width: 220,
    height: 220,
    borderWidth: 38,
    borderRadius: 110,
    borderColor: '$white',
    opacity: 0.08,
  },
  label: { fontSize: 14, lineHeight: 20, color: '$white' },
  amount: { fontSize: 28, lineHeight: 36, letterSpacing: -0.3, color: '$white' },
  sign: { fontSize: 16, letterSpacing: 0 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginTop: 12,
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    backgroundColor: '$white',
  },
  buttonText: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: '$primaryDarkColorV2Colors' },
  list: { paddingVertical: 4, paddingHorizontal: 16 },
  next: { borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  line: { height: 1, marginTop: 12, marginBottom: 24, backgroundColor: '$aluminumV2Colors' },
});
