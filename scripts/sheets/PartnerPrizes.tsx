/*
 * Shows prize cards, pagination, tabs, a swiper and tooltips, each with fixed props, so the page
 * needs no store and no request for prizes. The cards share one inline picture and a handler that
 * does nothing, and the big card is given no picture at all. Pagination appears part-way, at 12 of
 * 30, and at its end, at 30 of 30.
 */
import { StyleSheet, View } from 'react-native';

import { Images } from '@/partner-sdk/design-system/images/Images';
import { MoreProductsCard } from '@/partner-sdk/design-system/MoreProductsCard';
import { PaginationItems } from '@/partner-sdk/design-system/PaginationItems';
import { ProductCard } from '@/partner-sdk/design-system/ProductCard';
import { Swiper } from '@/partner-sdk/design-system/Swiper';
import { TabBar } from '@/partner-sdk/design-system/TabBar';
import { Tooltip } from '@/partner-sdk/design-system/Tooltip';

import { Section } from './Section';

const press = () => {};
/**
 * A data address keeps the card picture inside the module, so it draws without a server. Encoding
 * is needed because a bare # starts a fragment and would cut the drawing off at its fill colour;
 * encoded, #16074A becomes %2316074A. The shape is centred in the 80 by 80 box: 16 + 48 + 16
 * across and 8 + 64 + 8 down.
 */
const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 80"><rect x="16" y="8" width="48" height="64" rx="8" fill="#16074A"/></svg>',
)}`;
/**
 * Spread first into the promotional card, so a prop written after it would win over a colour of
 * the same name.
 */
const deal = { promotionalContainerColor: '#E20092', promotionalTextColor: '#FFFFFF' };

/** Prizes of the partner programme in their states, and their pagination. */
export const PartnerPrizes = () => (
  <View>
    <Section title="ProductCard, MoreProductsCard">
      <View style={styles.grid}>
        <ProductCard name="Fone de ouvido sem fio" price={3990} imageUrl={picture} onPress={press} />
        <ProductCard
          {...deal}
          name="Cafeteira expressa 15 bar com vaporizador"
          price="9990"
          oldPrice={12900}
          imageUrl={picture}
          promotional
          promotionalText="20% menos orby"
          onPress={press}
        />
        <ProductCard name="Relógio inteligente" price={7000} availability={false} imageUrl={picture} onPress={press} />
        <MoreProductsCard icon="gifts" textButton="Ver zure prêmios" onPress={press} style={styles.framed} />
        <ProductCard big name="Batedeira" price={7000} oldPrice={8000} onPress={press} />
      </View>
    </Section>
    <Section title="PaginationItems">
      <PaginationItems viewedItems={12} totalItems={30} onPress={press} />
      <PaginationItems viewedItems={30} totalItems={30} label="itens" disabled />
    </Section>
    <Section title="TabBar">
      <View role="tablist" style={styles.tabs}>
        <TabBar active text="Recentes" onPress={press} style={styles.tab} />
        <TabBar text="Concluídas" onPress={press} style={styles.tab} />
        <TabBar disabled text="Antigas" onPress={press} style={styles.tab} />
      </View>
    </Section>
    <Section title="Swiper">
      <View style={styles.pages}>
        <Swiper showsButtons>
          <View style={styles.page}>
            <Images.newsEasy width={150} height={150} />
          </View>
          <View style={styles.page}>
            <Images.newsFind width={150} height={150} />
          </View>
          <View style={styles.page}>
            <Images.newsTrade width={150} height={150} />
          </View>
        </Swiper>
      </View>
    </Section>
    <Section title="Tooltip">
      <Tooltip text="Toque aqui para ver o seu saldo" />
      <Tooltip bold text="Toque aqui para ver o seu saldo" arrowPosition="down" color="#FECB44" />
    </Section>
  </View>
);

/**
 * The pages style gives the swiper a fixed height of 220, which holds the 150-high pictures with
 * 70 to spare. The three tabs split their row evenly through flex 1.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  framed: { borderWidth: 2, borderColor: '#E5E5EA' },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1 },
  pages: { height: 220 },
  page: { alignItems: 'center' },
});
