import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet, styleText } from '@/theme/sheet';
import { creditCardLastDigitsExtractorRegex } from '@/utils/patterns';

import { deleteCardFromSafe, resetCardInfo } from '../actions';
import { selectCard } from '../selectors';

const HIDDEN_DIGITS = '• • • •   • • • •   • • • •   ';

interface LineProps {
  readonly label: TextKey;
  readonly value: string | undefined;
  /** Text for screen readers in place of the value. */
  readonly spoken?: string;
  readonly children?: ReactNode;
}

const Line = ({ label, value, spoken, children }: LineProps) => (
  <View style={styles.line}>
    <ZOVText v4 textKey={label} style={styles.label} />
    <View style={styles.values}>
      <ZOVText v4 medium textKey={value} accessibilityLabel={spoken} style={styles.value} />
      {children}
    </View>
  </View>
);
const Separator = () => <View style={styles.separator} />;

/** Details of a saved card. */
function CardDetailsScreen() {
  const dispatch = useAppDispatch();
  const { information, attributes, data } = useAppSelector(selectCard);
  const { number = '', expiry, expired, name, document } = attributes;
  const { Logo } = information;
  const lastDigits = number.replace(creditCardLastDigitsExtractorRegex, '$1');
  useEffect(() => () => void dispatch(resetCardInfo()), [dispatch]);

  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <View style={styles.brand}>
        {Logo && <Logo width={50} height={34} />}
        <ZOVText v4 semiBold accessibilityRole="header" textKey={data.paymentOptionBrand} style={styles.brandName} />
      </View>
      <ZOVCard base style={styles.card}>
        <Line
          label="common:card:number"
          value={HIDDEN_DIGITS + lastDigits}
          spoken={getText('payment:card:last-digits-alternative', { lastDigits })}
        />
        <Separator />
        <Line label="common:card:expiration" value={expiry}>
          {expired && <ZOVText v4 italic textKey="common:expired-in" textParams={{ expiry }} style={styles.expired} />}
        </Line>
        <Separator />
        <Line label="common:card:holder-name" value={name?.toUpperCase()} />
        <Separator />
        <View style={styles.pair}>
          <Line label="common:type" value="CPF" />
          <Line label="common:document" value={document} />
        </View>
      </ZOVCard>
    </ZOVScrollView>
  );
}

function DeleteButton() {
  const dispatch = useAppDispatch();
  const { data, isDeletingFromSafe } = useAppSelector(selectCard);
  const { tokenId } = data;
  if (isDeletingFromSafe) return <ZOVLoader size="small" color="$ecommercePrimaryColor" />;
  return (
    <ZOVTouchable
      onPress={() => tokenId && dispatch(deleteCardFromSafe({ tokenId, goToPreviousPage: true }))}
      accessibilityLabel="my-cards:accessibility:delete"
      style={styles.button}
      testID="card-detail:delete"
    >
      <ZOVIcon name="lixeira" size={30} color={styleText('$ecommercePrimaryColor')} />
    </ZOVTouchable>
  );
}

export const CardDetailsScreenConnected = withBaseScreen(CardDetailsScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'my-cards:card-details:title' }, rightButtons: [{ component: DeleteButton }] },
  layout: { hasTabBar: false },
});

const styles = sheet({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingVertical: 24, paddingHorizontal: PAGE_MARGIN },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  brandName: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { padding: 16 },
  line: { flexGrow: 1 },
  label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  values: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: 4 },
  value: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  expired: { fontSize: 14, lineHeight: 24, color: '$errorRed' },
  separator: { height: 1, marginVertical: 16, backgroundColor: '$aluminumV2Colors' },
  pair: { flexDirection: 'row', gap: 16 },
  button: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
});
