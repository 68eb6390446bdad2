/*
 * Shows a scrolling page for companies: picture, introduction, partner logos, advantage cards and
 * a contact button. The texts come from a document held by the institutional provider, which is
 * requested when the page mounts without it. Built-in texts stand in until it arrives, so the page
 * is readable at once; the cards have no fallback and stay absent. The button opens an address
 * from the settings and doesn't depend on the document.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import settings from '#settings';
import { openOutside } from '@/platform/linking/openOutside';

import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { ImageCustom } from '../design-system/ImageCustom';
import { Images } from '../design-system/images/Images';
import { letters } from '../design-system/letters';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { Advantage } from '../points/documents';
import { useInsitutional } from '../points/InstitutionalProvider';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { goBackOrHome } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { EditedText } from './EditedText';
import { PartnerLogoStrip } from './PartnerLogoStrip';

/** Explains to companies why and how to join the programme. */
export function OrbyForBusinessPage() {
  const { institutionalOrby2business, getInstitutionalOrby2business } = useInsitutional();
  // A document that is already there is kept, so reopening the page sends no request from here.
  // After a failure the value stays missing, and the next mount tries again.
  useEffect(() => {
    if (!institutionalOrby2business) void getInstitutionalOrby2business();
  }, [institutionalOrby2business, getInstitutionalOrby2business]);

  // The empty object makes the three parts undefined while there is no document, so the texts
  // below fall back to the built-in ones. An empty string from the document does so too, since
  // EditedText and the || checks test for truthiness.
  const { presentation, partners, advantages } = institutionalOrby2business?.orbyParaEmpresas ?? {};
  // Titles of the advantages serve as keys and must differ from one another. Texts passed to
  // EditedText may hold HTML; the introduction's subtitle and the partners' title go to Text and
  // must be plain.
  return (
    <View style={styles.page}>
      <Header titleCenter="Seja um parceiro" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.picture}>
          <Images.beAPartner width={ValuePx(360)} height={ValuePx(180)} />
        </View>
        <View style={styles.texts}>
          <EditedText html={presentation?.title} type="h3" role="heading" htmlStyle={styles.heading}>
            A Orby é o ponto e a plataforma de prêmios das grandes marcas
          </EditedText>
          <Text>
            {presentation?.subTitle ||
              'Somos o primeiro ecossistema de programas de fidelidade do Brasil. Uma empresa criada por ZOV e Tavessa'}
          </Text>
          <Text type="h3" role="heading" style={styles.section}>
            {partners?.title || 'Seja um parceiro Orby'}
          </Text>
          <EditedText html={partners?.subTitle} htmlStyle={styles.paragraph}>
            Com Ruvena, Kelmar, Farmavia, Saludra, Vezi e Casalto, a Orby já começa forte e engajando milhões de
            clientes.
          </EditedText>
        </View>
        <View style={styles.logos}>
          <PartnerLogoStrip nameColor="grey5" />
        </View>
        <View style={styles.texts}>
          <EditedText html={advantages?.descriptionTop} type="h3" role="heading" htmlStyle={styles.heading}>
            Para as marcas, fazer parte do ecossistema da Orby tem vantagens únicas:
          </EditedText>
        </View>
        <View style={styles.cards}>
          {advantages?.advantage?.map((advantage) => (
            <AdvantageCard key={advantage.title} {...advantage} />
          ))}
        </View>
        <View style={styles.texts}>
          <EditedText html={advantages?.descriptionBottom} type="h3" role="heading" htmlStyle={styles.heading}>
            E sua marca também pode fazer parte do catálogo de prêmios Orby
          </EditedText>
          <Button
            text="Entre em contato com a gente"
            onPress={() => void openOutside(settings.URL_ORBY_PARTNERSHIPS)}
            style={styles.button}
          />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The picture appears when both its path and the base address from the configuration are known;
 * otherwise the card shows just its texts. The two are joined without a separator, so one of them
 * has to bring the slash.
 */
function AdvantageCard({ imageUrl, title, subTitle }: Advantage) {
  const { productsUrl } = useApiConfig().config;
  return (
    <View style={styles.card}>
      {imageUrl && productsUrl ? (
        <ImageCustom source={{ uri: `${productsUrl}${imageUrl}` }} resizeMode="contain" style={styles.cardPicture} />
      ) : null}
      <Text bold type="cap1" align="center" colorName="secondary">
        {title}
      </Text>
      <Text type="cap1" align="center">
        {subTitle}
      </Text>
    </View>
  );
}

const { backgrounds, greys, status } = OrbyThemeDefault.colorsOrby;

/**
 * The picture box is 195 high with a top border of 15 in the page's colour, which leaves 180 for
 * the picture. Cards are 162 wide in a row of at most 390: two take 324, a third would need 486
 * and wraps. The heading style sets its own letters because EditedText passes the type to its
 * fallback only, not to the HTML.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  picture: {
    height: ValuePx(195),
    alignItems: 'center',
    borderTopWidth: ValuePx(15),
    borderColor: backgrounds.lightDefault,
    backgroundColor: status.successLight,
  },
  texts: { gap: 8, paddingHorizontal: 16, paddingVertical: 24 },
  heading: letters('h2'),
  paragraph: { color: greys.grey5, fontSize: letters('h4').fontSize, lineHeight: letters('h2').lineHeight },
  section: { marginTop: 16 },
  logos: { marginBottom: -1 },
  cards: {
    width: '100%',
    maxWidth: ValuePx(390),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    alignSelf: 'center',
    rowGap: 16,
  },
  card: {
    width: ValuePx(162),
    minHeight: ValuePx(162),
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 12,
    borderRadius: 4,
    backgroundColor: greys.grey2,
  },
  cardPicture: { width: ValuePx(42), height: ValuePx(48), marginBottom: 4 },
  button: { marginTop: 16 },
});
