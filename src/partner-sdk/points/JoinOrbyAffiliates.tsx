/*
 * Presents the ways to earn points on one scrolling page: a row of partner brands, a carousel of
 * online stores, categories, and three steps that explain the online shop. Only the stores are
 * loaded, through useAffiliates; brands, categories and steps are fixed. Pressing a brand, a store
 * or the carousel's title opens the matching page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { BrandCardCarousel } from '../components/BrandCardCarousel';
import { BrandCategoryCarousel } from '../components/BrandCategoryCarousel';
import { LoadingSticks } from '../components/LoadingSticks';
import { EnumeratedCard } from '../design-system/EnumeratedCard';
import { Header } from '../design-system/Header';
import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome, navigate } from '../services/navigation';
import { EarnPage } from './EarnPage';
import { useAffiliates } from './InstitutionalProvider';
import { partnerLogo, partnersInfo } from './partners';
import { PartnerTile } from './PartnerTile';

/**
 * Kept outside the component, so the carousel gets the same array on each render.
 */
const categories = [
  { SVG: Images.categoryFood, description: 'Alimentos e Bebidas' },
  { SVG: Images.categoryBeauty, description: 'Beleza e Saúde' },
  { SVG: Images.categoryTravel, description: 'Viagem e Turismo' },
];

/**
 * The second step has bold words inside its sentence, which a plain string can't carry. It is
 * therefore passed as a component, together with isJsx.
 */
const StoreStep = () => (
  <Text align="center" numberOfLines={3}>
    Acesse a <Text bold>Loja Orby</Text> e escolha o site do parceiro.
  </Text>
);

/** Ways to earn points: in the partners' stores and in online stores. */
export function JoinOrbyAffiliates() {
  // The error isn't looked at here: after a failed request loading ends and stores is undefined,
  // so the page appears with its fixed parts and the carousel receives no data.
  const { data: stores, loading } = useAffiliates();
  // The whole page waits for the stores, although most of it is fixed. The header is repeated here
  // so that the member can go back meanwhile; its title has to match the one given to EarnPage
  // below.
  if (loading) {
    return (
      <View style={styles.page}>
        <Header titleCenter="Juntar orby" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
        <LoadingSticks />
      </View>
    );
  }
  // Each brand's partner field is the key of its details in partnersInfo, so a new entry in
  // partnerLogo needs a matching one there. The row of steps has nothing to press, so tabIndex
  // lets the keyboard focus it and scroll to the steps out of view.
  return (
    <EarnPage title="Juntar orby" Picture={Images.earnOnlineHeader}>
      <View style={styles.texts}>
        <Text type="h3" role="heading">
          Junte orby em grandes marcas ou comprando on-line na Loja Orby.{'\u200B'}
        </Text>
        <Text type="h3" colorName="secondary">
          Junte orby nas <Bold>grandes marcas</Bold>
        </Text>
        <Text colorName="grey5">
          Cada parceiro tem um jeito único para ganhar orby. Selecione o parceiro para saber zure detalhes sobre como
          ganhar.
        </Text>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {partnerLogo.map((entry) => (
          <PartnerTile
            key={entry.Id}
            entry={entry}
            onPress={() => navigate('PartnerDetail', { partner: partnersInfo[entry.partner] })}
          />
        ))}
      </ScrollView>
      <View style={styles.texts}>
        <Text type="h3" colorName="secondary">
          Junte orby comprando <Bold>on-line</Bold> na <Bold>Loja Orby.</Bold>
        </Text>
        <Text colorName="grey5">
          Agora você também pode juntar muitos orby comprando em lojas on-line pela Orby.{'\u200B'}
        </Text>
      </View>
      <BrandCardCarousel
        stylized
        title="Navegue na Loja Orby"
        brandData={stores}
        onPressTitleButton={() => navigate('JoinAllPartners')}
        onPressItem={(partner) => navigate('JoinPartner', { partner })}
      />
      <View style={styles.categories}>
        <BrandCategoryCarousel stylized title="Navegue por categoria" brandCategoryData={categories} />
      </View>
      <View style={styles.texts}>
        <Text type="h3" colorName="secondary">
          Juntar orby comprando <Bold>on-line</Bold> na <Bold>Loja</Bold> Orby é fácil. Saiba como funciona
        </Text>
      </View>
      <ScrollView horizontal tabIndex={0} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <EnumeratedCard
          number={1}
          description="Informe seu CPF e acesse o site do parceiro pelo nosso site ou app Orby"
        />
        <EnumeratedCard number={2} isJsx description={StoreStep} />
        <EnumeratedCard
          number={3}
          description="Você precisa aceitar os cookies e confirmar que seu carrinho está vazio."
        />
      </ScrollView>
    </EarnPage>
  );
}

/**
 * Repeats the size and colour of the headings that contain it, so it suits only h3 text in the
 * secondary colour; StoreStep uses Text directly for that reason. Being a constant, it may stand
 * below the component, which uses it only when rendering.
 */
const Bold = ({ children }: { readonly children: string }) => (
  <Text bold type="h3" colorName="secondary">
    {children}
  </Text>
);

/**
 * Both horizontal rows share the row style. Its padding belongs to the scrolled content, so the
 * first card lines up with the texts while the cards can still scroll to the edge of the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  texts: { gap: 8, padding: 16 },
  categories: { paddingTop: 16 },
  row: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
