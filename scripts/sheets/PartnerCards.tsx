/*
 * Arranges the partner programme's cards, list rows, message bars, progress indicators and loading
 * or error panels in titled sections, each with fixed sample props. Components with several forms
 * appear more than once, for example with and without an image, an icon or a second line. Nothing
 * is fetched or stored by the sheet itself: most pictures come from one inline image, and presses
 * go to an empty function. One brand card points to a separate image path instead. The toast needs
 * special room, which the styles at the end provide.
 */
import { StyleSheet, View } from 'react-native';

import { CopyToast } from '@/partner-sdk/components/CopyToast';
import { ErrorApi } from '@/partner-sdk/components/ErrorApi';
import { ErrorPrize } from '@/partner-sdk/components/ErrorPrize';
import { LoadingSticks } from '@/partner-sdk/components/LoadingSticks';
import { PriceResume } from '@/partner-sdk/components/PriceResume';
import { ProductItem } from '@/partner-sdk/components/ProductItem';
import { BrandCard } from '@/partner-sdk/design-system/BrandCard';
import { BrandCategory } from '@/partner-sdk/design-system/BrandCategory';
import { EnumeratedCard } from '@/partner-sdk/design-system/EnumeratedCard';
import { FilterCard } from '@/partner-sdk/design-system/FilterCard';
import { Illustrations } from '@/partner-sdk/design-system/images/Illustrations';
import { ListWithIcon } from '@/partner-sdk/design-system/ListWithIcon';
import { MessageBar } from '@/partner-sdk/design-system/MessageBar';
import { ProgressIndicator } from '@/partner-sdk/design-system/ProgressIndicator';
import { Separator } from '@/partner-sdk/design-system/Separator';
import { Text } from '@/partner-sdk/design-system/Text';

import { Section } from './Section';

/**
 * Given wherever a press handler is wanted. Some components are shown without one, such as the
 * second BrandCategory, so do not assume that each sample has it.
 */
const press = () => {};
/**
 * An image held in the address itself, so showing it needs no request. The encoding is required: a
 * raw # in the fill colour would start the URL's fragment and cut the drawing short there. The
 * xmlns attribute is needed too, since an SVG loaded as an image is parsed as standalone XML. Its
 * view box of 120 by 40 makes it three times as wide as high, whatever size a component gives it.
 */
const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 40"><rect width="120" height="40" rx="8" fill="#273896"/></svg>',
)}`;

/** Cards, rows and panels of the partner programme. */
export const PartnerCards = () => (
  <View>
    <Section title="BrandCard, BrandCategory">
      <View style={styles.row}>
        <BrandCard imageUrl={picture} orbyConversionValue={3} onPress={press} />
        <BrandCard imageUrl="/none.svg" orbyConversionValue={2} onPress={press} />
      </View>
      <View style={styles.row}>
        <BrandCategory image={picture} description="Alimentos e Bebidas" onPress={press} />
        <BrandCategory SVG={() => <Illustrations.prize width={44} height={44} />} description="Prêmios" />
      </View>
    </Section>
    <Section title="EnumeratedCard, FilterCard">
      <View style={styles.row}>
        <EnumeratedCard number={1} description="Informe seu CPF e acesse o site do parceiro" />
        <EnumeratedCard number={2} isJsx description={() => <Text bold>Loja Orby</Text>} />
      </View>
      <View style={styles.row}>
        <FilterCard text="Eletrônicos" image={picture} onPress={press} />
        <FilterCard text="Até 2.500 orby" onPress={press} />
      </View>
    </Section>
    <Section title="MessageBar">
      <MessageBar
        icon="question-circle"
        iconSize={20}
        text="Precisa de ajuda?<br>Fale com a gente pelo <b>chat</b>."
        showIconNavigation
        onPress={press}
      />
      <MessageBar status="success" text="Sua troca foi confirmada." />
      <MessageBar status="warning" text="Um dos itens da sacola não está zure disponível." />
      <MessageBar status="alert" text="Não foi possível atualizar o saldo." />
    </Section>
    <Section title="ListWithIcon, Separator">
      <ListWithIcon
        title="Minhas trocas"
        isIconRight
        iconSourceRight={{ icon: 'chevron-right', size: 16 }}
        withSeparator
        onPress={press}
      />
      <ListWithIcon
        title="Perguntas frequentes"
        subtitle="12"
        label="Tire as suas dúvidas sobre o programa"
        labelCustomSpace
        isIconLeft
        iconSourceLeft={{ icon: 'question-circle' }}
        isIconRight
        iconSourceRight={{ icon: 'external-link-alt', size: 16 }}
        withSeparator
        onPress={press}
      />
      <ListWithIcon title="Em breve" label="Com uma segunda linha" disabled onPress={press} />
      <Separator big />
    </Section>
    <Section title="ProgressIndicator">
      <ProgressIndicator values={{ current: 3, total: 4 }} />
      <ProgressIndicator indeterminate />
    </Section>
    <Section title="ProductItem, PriceResume">
      <ProductItem
        imgUrl={picture}
        seller="Ruvena"
        displayName="Cafeteira expressa 15 bar com vaporizador de leite"
        variantText="Voltagem: 110 V"
        quantity={1}
        amount={9990}
        cash={12.5}
      />
      <PriceResume cart={9990} cash={12.5} />
    </Section>
    <Section title="LoadingSticks, ErrorPrize, ErrorApi, CopyToast">
      <LoadingSticks label="Buscando os melhores prêmios..." />
      <ErrorPrize label="Nenhum item encontrado para o filtro selecionado" />
      <ErrorApi hasButton buttonAction={press} />
      <View style={styles.toast}>
        <CopyToast />
      </View>
    </Section>
  </View>
);

/**
 * The toast box is 260 high but is pulled up by 160, so it overlaps the panels above it and
 * reaches only 260 - 160 = 100 below them. The bottom margin of 80 then keeps what follows clear,
 * which makes 180 of space taken in the column. Change the height and the negative margin
 * together, or the box will cover more of the error panel or leave a gap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  toast: { height: 260, marginTop: -160, marginBottom: 80 },
});
