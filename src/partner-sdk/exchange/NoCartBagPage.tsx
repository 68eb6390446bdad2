import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { LowBalance } from '../components/LowBalance';
import { skuPrice } from '../components/skuPrice';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { ImageCustom } from '../design-system/ImageCustom';
import { MessageBar } from '../design-system/MessageBar';
import { Separator } from '../design-system/Separator';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useProductDetail } from '../prize/ProductDetailProvider';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { goBackOrHome, navigate } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { formatToThousand } from '../utils/formatToThousand';
import { reported, type Sku } from './sku';

/** A prize that is exchanged by itself, and what it costs. */
export function NoCartBagPage({ route }: { readonly route: { readonly params: { readonly sku: Sku } } }) {
  const { sku } = route.params;
  const { trackLogExtraEvent, trackLogEvent, trackScreenView, trackAdjustEvent, analyticsRDEvent, sanitize } =
    useAnalytics();
  const { brand, parentCategory, primarySmallImageURL } = useProductDetail().productDetail ?? {};
  const { productsUrl } = useApiConfig().config;
  const { balance, balanceFormated } = useOrbySelector((state) => state.balance);
  const points = skuPrice(sku);
  const price = formatToThousand(points);
  const isTooDear = balance < points;

  useEffect(() => {
    trackLogExtraEvent('begin_checkout', { currency: 'BRL', quantity: 1, items: [reported(sku, sanitize)] });
    const item = {
      item_id: sku.repositoryId,
      item_name: sku.displayName,
      item_category: parentCategory?.repositoryId,
      item_brand: brand,
      quantity: 1,
      dimension10: sku.seller,
    };
    analyticsRDEvent('begin_checkout', { screenName: '/orby/carrinho', items: [item], checkout_step: 1 });
    trackScreenView('page_view', 'resumo');
    trackAdjustEvent('z9tdvc');
    // oxlint-disable-next-line react/exhaustive-deps -- once a visit
  }, []);

  const close = () => {
    trackAdjustEvent('ki7fbe');
    goBackOrHome();
  };
  const goOn = () => {
    trackLogEvent('resumo', 'clique:botao', 'ir-para-confirmaçao');
    navigate('ExchangeNoCart', { sku });
  };

  return (
    <View style={styles.page}>
      <Header titleCenter="Confirmar troca" iconRight={{ iconSource: 'times', onPress: close }} />
      <ScrollView style={styles.room}>
        <View style={styles.prize}>
          <ImageCustom
            imagePartner
            source={{ uri: primarySmallImageURL && productsUrl + primarySmallImageURL }}
            resizeMode="contain"
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text type="cap1" colorName="grey5">{`Por ${sku.seller}`}</Text>
            <Text numberOfLines={2}>{sku.displayName}</Text>
          </View>
        </View>
        <Text bold type="h4" align="right" style={styles.price}>{`${price} orby`}</Text>
        <Separator />
        <MessageBar text="Atenção, esse item é trocado separadamente do restante dos itens da sua sacola. Você só poderá trocar um item por vez." />
      </ScrollView>
      <View style={styles.foot}>
        <View style={styles.total}>
          <Text type="h4">Total em orby</Text>
          <Text bold type="h3">
            {price}
          </Text>
        </View>
        <Text type="body2" colorName="grey5">{`Saldo atual: ${balanceFormated} orby`}</Text>
        <Button
          text="Ir para confirmação"
          iconLeft
          iconSource="check-circle"
          buttonBackgroundColor="green"
          disabled={isTooDear}
          onPress={goOn}
          style={styles.button}
        />
        {isTooDear && <LowBalance />}
      </View>
    </View>
  );
}

const { backgrounds } = OrbyThemeDefault.colorsOrby;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  room: { flex: 1 },
  prize: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  picture: { width: 64, height: 40, borderRadius: 8 },
  texts: { flex: 1 },
  price: { marginHorizontal: 16, marginBottom: 16 },
  foot: { padding: 16, backgroundColor: backgrounds.lightDefault, boxShadow: '0 -2px 8px rgba(22, 7, 74, 0.1)' },
  total: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  button: { marginTop: 12 },
});
