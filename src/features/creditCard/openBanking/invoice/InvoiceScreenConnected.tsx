/*
 * Shows the card's bills as tabs by month, with the details and purchases of the chosen one. Data
 * arrives in two steps: the account id triggers the request for the statements, and the bill
 * chosen from them triggers the request for its transactions. Both results come back through the
 * store. The customer's choice is kept here as an id, which the tabs change, and a changed id
 * starts the second step again.
 */
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToInvoicePayment } from '@/core/navigation/nurOpenBankingStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { fetchStatement, fetchTransactionByStatement } from '../actions';
import type { NurStatement } from '../OpenBanking';
import { dueDateOf, sortedStatements } from './statementTabs';
import { Tabs } from './Tabs';
import { Transactions } from './Transactions';

/**
 * The amount is shown even when it is 0, as it is hidden only when undefined. The pay button needs
 * a barcode, which is what the payment screen offers to copy.
 */
const Details = ({ statement }: { readonly statement: NurStatement }) => {
  const { id, total_amount, barcode } = statement;
  const date = dueDateOf(statement);
  return (
    <ZOVCard base style={styles.details}>
      <View style={styles.sum}>
        {total_amount !== undefined && (
          <>
            <ZOVText v4 textKey="invoice:payment:total-value" style={styles.text} />
            <Reais value={total_amount} size={24} />
          </>
        )}
        {!!date && <ZOVText v4 textKey="invoice:due-day" textParams={{ date }} style={styles.text} />}
      </View>
      {!!barcode && (
        <ZOVButton
          large
          text="invoice:payment:pay"
          onPress={() => pushToInvoicePayment(id)}
          containerStyle={styles.pay}
        />
      )}
    </ZOVCard>
  );
};

/** Monthly bills of the card with their purchases. */
function Invoice() {
  const dispatch = useAppDispatch();
  const account = useAppSelector(({ openBankingMyCard }) => openBankingMyCard.card.accountId);
  const { statements, hasFailed } = useAppSelector(({ openBankingStatement }) => openBankingStatement);
  // Keeps the id and not the statement, so after a reload the choice points to the fresh data. It
  // is undefined until a tab is chosen.
  const [picked, setPicked] = useState<string>();

  // Does nothing without an account. Because the callback changes with the account, the effect
  // below runs again once the id arrives, and the same function serves as the retry.
  const load = useCallback(() => {
    if (account) dispatch(fetchStatement(account));
  }, [dispatch, account]);
  useEffect(load, [load]);

  const sorted = sortedStatements(statements.data ?? []);
  // Falls back to the last bill of the sorted list when nothing is picked or the picked id is
  // gone. With three bills and no choice, that is the one at index 2; an empty list gives
  // undefined.
  const statement = sorted.find(({ id }) => id === picked) ?? sorted.at(-1);
  const id = statement?.id;
  // Depends on the id and not on the statement object, so new statement data with the same id
  // doesn't request the transactions again.
  const loadTransactions = useCallback(() => {
    if (account && id) dispatch(fetchTransactionByStatement(account, id));
  }, [dispatch, account, id]);
  useEffect(loadTransactions, [loadTransactions]);

  // The order of the checks matters. Failure comes before the skeleton, since after a failed first
  // load there is no data either and the skeleton would never end. The empty text remains for a
  // list that did load but has no bills. With a bill at hand this block is skipped, so a later
  // failure doesn't hide it.
  if (!statement) {
    if (hasFailed || !account) return <LoadFailed onRetry={load} />;
    if (!statements.data) return <SkeletonCards count={5} lines={['30%', '65%']} />;
    return <ZOVText v4 center textKey="invoice:transactions:empty" style={styles.none} />;
  }
  return (
    <View style={styles.screen}>
      <Tabs statements={sorted} chosen={statement.id} onChoose={setPicked} />
      <ZOVScrollView contentContainerStyle={styles.page}>
        <Details statement={statement} />
        <Transactions statement={statement.id} onRetry={loadTransactions} />
      </ZOVScrollView>
    </View>
  );
}

export const InvoiceScreenConnected = withBaseScreen(Invoice, { layout: { hasTabBar: false } });

const styles = createStyles({
  screen: { flex: 1 },
  none: { marginTop: 30, paddingHorizontal: 32, fontSize: 15, lineHeight: 20, color: '$leadV2Colors' },
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 12 },
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
  },
  sum: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  pay: { minWidth: 110, margin: 0 },
});
