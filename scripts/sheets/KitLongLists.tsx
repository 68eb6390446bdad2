import { useEffect } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVBackToTopList } from '@/components/lists/ZOVBackToTopList';
import { ZOVKeyValueList } from '@/components/lists/ZOVKeyValueList';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVOfferLabel } from '@/components/offers/ZOVOfferLabel';
import { ZOVHTMLTextBlock } from '@/components/text/ZOVHTMLTextBlock';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

import { phones } from './Phones';

const ignore = () => {};
const goods = ['cafe', 'leite', 'arroz', 'azeite', 'banana', 'iogurte', 'queijo', 'tomate'];
const products = Array.from({ length: 5000 }, (_, at) => ({ id: String(at), good: goods[at % goods.length] }));

/** Scrolls down and then up a little, as a customer does who wants to go back. */
function Scrolled() {
  useEffect(() => {
    const move = (top: number, ms: number) =>
      setTimeout(() => {
        const list = document.querySelector('[data-testid="products"]');
        if (list) list.scrollTop = top;
      }, ms);
    const moves = [move(2000, 300), move(1950, 500), move(1900, 700)];
    return () => moves.forEach(clearTimeout);
  }, []);
  return null;
}

const renderProduct = ({ item: { id, good } }: { item: (typeof products)[number] }) => (
  <View style={styles.row} testID="row">
    <ZOVImage source={{ uri: `/api/image/produtos/${good}.svg` }} style={styles.picture} />
    <View style={{ flex: 1 }}>
      <ZOVText v4 medium textKey={`Produto ${id}`} style={styles.name} />
      <ZOVOfferLabel type="promo_pack" values={{ take: 3, pay: 2, hasDiscountPrice: true, discountPrice: '13,27' }} />
    </View>
    <ZOVTouchable onPress={ignore} accessibilityLabel={`Adicionar ${id}`} style={styles.add}>
      <ZOVIcon name="cart-add" size={20} style={styles.white} />
    </ZOVTouchable>
  </View>
);

export const KitLongLists = phones({
  flat: () => (
    <>
      <Scrolled />
      <ZOVBackToTopList
        listType="FlatList"
        testID="products"
        data={products}
        keyExtractor={({ id }) => id}
        renderItem={renderProduct}
      />
    </>
  ),
  sections: () => (
    <>
      <Scrolled />
      <ZOVBackToTopList
        listType="SectionList"
        testID="products"
        sections={goods.map((title, at) => ({ title, data: products.slice(at * 20, at * 20 + 20) }))}
        keyExtractor={({ id }) => id}
        renderItem={renderProduct}
        renderSectionHeader={({ section }) => <ZOVText bold textKey={section.title} style={{ margin: 13 }} />}
        stickySectionHeadersEnabled={false}
      />
    </>
  ),
  texts: () => (
    <ZOVScrollView contentContainerStyle={styles.texts}>
      <ZOVKeyValueList
        title="Características"
        titleStyle={{ marginBottom: 12 }}
        itemKeyStyle={{ fontSize: 12 }}
        data={[
          { key: 'Marca', value: 'Serra Alta' },
          { key: 'Conteúdo', value: '500 g' },
          { key: 'Conservação', value: 'Depois de aberto, guarde em pote fechado, em lugar seco e fresco.' },
        ]}
      />
      <ZOVHTMLTextBlock
        elements={[
          '<h1>Antes de cancelar</h1>',
          '<br>',
          '<p>Ao cancelar, <b>você perde os pontos</b> e os prêmios que ainda não retirou. Veja os <a>termos de uso</a>.</p>',
          '<br>',
          '<li>Suas compras continuam em <b>Meus pedidos</b> por 30 dias</li>',
          '<li>O cartão segue ativo</li>',
          '<p>Frete grátis acima de R$ 99 < 5 kg</p>',
        ]}
      />
    </ZOVScrollView>
  ),
});

const styles = sheet({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderBottomWidth: 1,
    borderColor: '$silverV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  picture: { width: 72, height: 72 },
  name: { marginBottom: 4, marginLeft: 4, fontSize: 14 },
  add: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primaryColorV2Colors',
  },
  white: { color: '$tertiaryFontColor' },
  texts: { gap: 4, padding: 16, backgroundColor: '$pearlV2Colors' },
});
