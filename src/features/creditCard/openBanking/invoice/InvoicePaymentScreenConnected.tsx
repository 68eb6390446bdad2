/*
 * Shows how to pay one bill: its month, amounts and due date in a first card, the barcode with its
 * actions in a second. The route carries just the bill's id, and the bill is looked up among the
 * statements already in the store. Nothing is fetched here, so the statements must have been
 * loaded before the screen opens. The actions copy the barcode or open the bill's PDF in the
 * browser.
 */
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ToastrService } from '@/core/app/ToastrService';
import type { InvoicePaymentParams } from '@/core/navigation/nurOpenBankingStack';
import { pushToBrowser } from '@/core/navigation/openPage';
import { useAppSelector } from '@/core/state';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';
import { copyToClipboard } from '@/utils/clipboard';
import { Money } from '@/utils/Money';

import { RoundButton } from '../card/RoundButton';
import { dueDateOf, monthOf } from './statementTabs';

/** Payment details of a month's bill. */
function InvoicePayment({ route }: ScreenProps<InvoicePaymentParams>) {
  // Gives undefined while the statements aren't loaded, when the route has no parameters, or when
  // no bill has this id.
  const statement = useAppSelector(({ openBankingStatement }) =>
    openBankingStatement.statements.data?.find(({ id }) => id === route.params?.statement),
  );
  // Without a bill the screen stays empty. The check follows the hook above it, which has to run
  // on every render.
  if (!statement) return null;
  // The amounts are compared with undefined further down, so a bill of 0 still shows its rows. The
  // due date and `pdf_url` are tested for truth instead, so an empty string hides them as well.
  const { total_amount, minimum_amount, barcode, pdf_url } = statement;
  const date = dueDateOf(statement);

  // Waits for the clipboard's answer before it shows a message, because the result decides between
  // success and error.
  const copy = async () => {
    // The fallback satisfies the case of a bill without a barcode. The invoice screen shows its
    // pay button only for bills that have one, so that way in doesn't lead here without a code.
    const isCopied = await copyToClipboard(barcode ?? '');
    ToastrService.show(isCopied ? 'clipboard:copy-success' : 'error:unexpected');
  };
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <ZOVCard base style={styles.card}>
        <ZOVText
          v4
          semiBold
          accessibilityRole="header"
          textKey="invoice:payment:month"
          textParams={{ month: monthOf(statement) }}
          style={styles.title}
        />
        {total_amount !== undefined && (
          <View style={styles.row}>
            <ZOVText v4 textKey="invoice:payment:total-value" style={styles.text} />
            <ZOVText v4 semiBold textKey={Money.reais(total_amount)} style={styles.strong} />
          </View>
        )}
        {minimum_amount !== undefined && (
          <ZOVText
            v4
            textKey="invoice:payment:min-value"
            textParams={{ minValue: Money.reais(minimum_amount) }}
            style={styles.text}
          />
        )}
        {!!date && <ZOVText v4 semiBold textKey="invoice:due-day" textParams={{ date }} style={styles.strong} />}
      </ZOVCard>
      <ZOVCard base style={styles.card}>
        <ZOVText v4 textKey="invoice:payment:instruction" style={styles.strong} />
        <ZOVText v4 selectable maxFontSizeMultiplier={maxFontScale.line} textKey={barcode} style={styles.code} />
        <View style={styles.buttons}>
          <RoundButton
            isMain
            icon="barcode-scan"
            iconSize={20}
            text="invoice:payment:copy-code"
            onPress={() => void copy()}
          />
          {!!pdf_url && (
            <RoundButton
              icon="list-shopping"
              iconSize={20}
              text="invoice:payment:download-pdf"
              onPress={() => void pushToBrowser(pdf_url)}
            />
          )}
        </View>
      </ZOVCard>
    </ZOVScrollView>
  );
}

export const InvoicePaymentScreenConnected = withBaseScreen<InvoicePaymentParams>(InvoicePayment, {
  layout: { hasTabBar: false },
});

/**
 * In `code`, tabular digits all have the same width, which keeps the long number even and easier
 * to compare. `row` may wrap, so that a total that doesn't fit beside its label moves below it.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 12 },
  card: { padding: 16, gap: 8 },
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingBottom: 12,
    marginBottom: 4,
    borderBottomWidth: 1,
    borderColor: '$aluminumV2Colors',
  },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  strong: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  code: {
    padding: 16,
    fontSize: 16,
    lineHeight: 24,
    fontVariant: ['tabular-nums'],
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    color: '$graphiteV2Colors',
    backgroundColor: '$silverV2Colors',
  },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginVertical: 12 },
});
