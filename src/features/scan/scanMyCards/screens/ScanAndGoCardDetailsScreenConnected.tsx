import { useLayoutEffect } from 'react';
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentCardCodeEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { getText, type TextKey } from '@/core/getText';
import { goBack } from '@/core/navigation/navigate';
import type { ScanCardDetailParams } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

import { deleteCard } from '../actions';

const HIDDEN_DIGITS = '• • • •   • • • •   • • • •   ';

interface RowProps {
  readonly label: TextKey;
  readonly value: string | undefined;
  readonly spoken?: string;
}

const Row = ({ label, value, spoken }: RowProps) => (
  <View style={styles.row}>
    <ZOVText v4 textKey={label} style={styles.label} />
    <ZOVText v4 textKey={value} accessibilityLabel={spoken} style={styles.value} />
  </View>
);
const Separator = () => <View style={styles.separator} />;

function ScanAndGoCardDetails({ navigation, route }: ScreenProps<ScanCardDetailParams>) {
  const dispatch = useAppDispatch();
  const card = route.params?.card;
  const cpf = useAppSelector(selectUser)?.cpf;
  const tokenId = card?.tokenId;
  useLayoutEffect(() => {
    const onDelete = () => {
      if (tokenId) dispatch(deleteCard(tokenId));
      goBack();
    };
    const bin = { icon: 'lixeira', onPress: onDelete, accessibilityLabel: 'my-cards:accessibility:delete' };
    const topBar = { title: { text: 'scan-and-go:card-details:title' }, rightButtons: [bin] };
    navigation.setParams({ topBar, onDelete });
  }, [navigation, dispatch, tokenId]);

  if (!card) return null;
  const Logo = ZOVPaymentCardCodeEnum[card.cardCode]?.logo;
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      <View style={styles.brand}>
        {Logo && <Logo width={50} height={34} />}
        <ZOVText v4 semiBold accessibilityRole="header" textKey={card.cardBrand} style={styles.brandName} />
      </View>
      <ZOVCard base style={styles.card}>
        <Row
          label="common:card:number"
          value={HIDDEN_DIGITS + card.text}
          spoken={getText('payment:card:last-digits-alternative', { lastDigits: card.text })}
        />
        <Separator />
        <Row label="common:card:expiration" value={card.validTo} />
        <Separator />
        <Row label="common:card:holder-name" value={card.holderName.toUpperCase()} />
        <Separator />
        <View style={styles.pair}>
          <Row label="common:type" value="CPF" />
          <Row label="common:document" value={cpf} />
        </View>
      </ZOVCard>
    </ZOVScrollView>
  );
}

export const ScanAndGoCardDetailsScreenConnected = withBaseScreen<ScanCardDetailParams>(ScanAndGoCardDetails);

const styles = sheet({
  page: { width: '100%', maxWidth: 640, alignSelf: 'center', gap: 16, padding: PAGE_MARGIN },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  brandName: { flexShrink: 1, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { padding: 16 },
  row: { flexShrink: 1 },
  label: { fontSize: 15, lineHeight: 20, color: '$leadV2Colors' },
  value: { fontSize: 18, lineHeight: 28, color: '$graphiteV2Colors' },
  separator: { height: 1, marginVertical: 12, backgroundColor: '$aluminumV2Colors' },
  pair: { flexDirection: 'row', gap: 32 },
});
