/*
 * Shows a scrolling guide to paying with points in shops: an introduction, a sample conversion,
 * numbered steps and the partner logos. Mounting requests the document, whose parts are spread
 * over the sections. Built-in texts fill in for missing ones, while the steps, the note under the
 * conversion and the guide's subtitle are simply left out.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';

import { Header } from '../design-system/Header';
import { ImageCustom } from '../design-system/ImageCustom';
import { letters } from '../design-system/letters';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useInsitutional } from '../points/InstitutionalProvider';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { goBackOrHome } from '../services/navigation';
import { ValuePx } from '../utils/ValuePx';
import { EditedText } from './EditedText';
import { PartnerLogoStrip } from './PartnerLogoStrip';
import { SimulationCard } from './SimulationCard';

/** Explains how to pay with points at the store's till. */
export function PDVPage() {
  const { institutionalPDV, getInstitutionalPDV } = useInsitutional();
  // The page asks on mount even if the document is there; reuse, if any, is up to the provider.
  // The void operator keeps the promise from being returned, as React expects an effect to return
  // a cleanup function or nothing.
  useEffect(() => void getInstitutionalPDV(), [getInstitutionalPDV]);

  // Without a document the parts are undefined. SimulationCard then gets undefined examples and
  // uses its own defaults, 500 orby for R$ 5,00.
  const { presentation, simulation, guide, partners } = institutionalPDV?.orbyNoCaixa ?? {};
  // The steps need distinct texts, as these are the keys. The tabIndex lets the keyboard focus the
  // strip and scroll it. The shops' heading has two styles with a top margin, and the later one
  // wins: 32 instead of 24.
  return (
    <View style={styles.page}>
      <Header titleCenter="Orby no Caixa" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.box}>
          <EditedText
            bold
            html={presentation?.title}
            htmlStyle={styles.title}
            type="h2"
            align="center"
            colorName="secondary"
            role="heading"
          >
            Economize com Orby na hora de pagar as suas compras
          </EditedText>
          <EditedText html={presentation?.subTitle} htmlStyle={styles.about} align="center">
            Agora, além de você trocar seus orby por descontos direto no app, você tem zure uma facilidade: trocar orby
            diretamente no caixa das lojas físicas.
          </EditedText>
        </View>
        <View style={styles.section}>
          <Text bold type="h3" colorName="secondary" role="heading">
            {simulation?.title || 'Descubra quanto valem seus orby no caixa:'}
          </Text>
          <SimulationCard
            orbyExample={simulation?.orbyExemple}
            moneyExample={simulation?.moneyExemple}
            info={simulation?.info}
          />
          {simulation?.description ? <Text colorName="grey5">{simulation.description}</Text> : null}
        </View>
        <Text type="h3" role="heading" style={styles.heading}>
          {guide?.title || 'Saiba como funciona'}
        </Text>
        {guide?.step && (
          <ScrollView
            horizontal
            tabIndex={0}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.steps}
          >
            {guide.step.map(({ text, imageUrl }, i) => (
              <StepCard key={text} index={i + 1} imageUrl={imageUrl} description={text} />
            ))}
          </ScrollView>
        )}
        {guide?.subTitle ? (
          <Text type="body2" colorName="grey6" style={styles.heading}>
            {guide.subTitle}
          </Text>
        ) : null}
        <EditedText
          html={partners?.title}
          htmlStyle={letters('h2')}
          type="h3"
          role="heading"
          style={[styles.heading, styles.stores]}
        >
          Lojas disponíveis
        </EditedText>
        <PartnerLogoStrip nameColor="grey4" />
      </ScrollView>
    </View>
  );
}

interface StepCardProps {
  /**
   * Shown as it is, so the caller counts from 1.
   */
  readonly index: number;
  readonly imageUrl: string | undefined;
  readonly description: string | undefined;
}

/**
 * A missing path or base address drops the picture and keeps number and text. The number's font
 * scaling is capped because its circle has a set size and doesn't grow with the text.
 */
function StepCard({ index, imageUrl, description }: StepCardProps) {
  const { productsUrl } = useApiConfig().config;
  return (
    <View style={styles.step}>
      <View style={styles.number}>
        <Text bold type="body2" colorName="secondary" maxFontSizeMultiplier={maxFontScale.label}>
          {index}
        </Text>
      </View>
      {imageUrl && productsUrl ? (
        <ImageCustom source={{ uri: `${productsUrl}${imageUrl}` }} resizeMode="contain" style={styles.stepPicture} />
      ) : null}
      <Text align="center">{description}</Text>
    </View>
  );
}

const { backgrounds, brands, greys, status } = OrbyThemeDefault.colorsOrby;

/**
 * The title repeats the bold font, colour and alignment that the page also passes as props:
 * EditedText gives those props to the fallback text only, so the HTML would lose them. Change both
 * together. Steps have a minimum height, so longer texts make them taller. A radius of 25 is more
 * than half the width of 25 and makes the number's box a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { paddingBottom: 32 },
  box: {
    alignItems: 'center',
    gap: 16,
    marginBottom: ValuePx(40),
    paddingVertical: 24,
    paddingHorizontal: 16,
    backgroundColor: status.errorLight,
  },
  title: {
    ...letters('h1'),
    fontFamily: OrbyThemeDefault.fontsOrby.bold,
    color: brands.secondary,
    textAlign: 'center',
  },
  about: { fontSize: letters('h3').fontSize, lineHeight: letters('h2').lineHeight, textAlign: 'center' },
  section: { gap: 16, marginHorizontal: 16 },
  heading: { marginTop: 24, marginHorizontal: 16, marginBottom: 16 },
  steps: { gap: 16, paddingHorizontal: 16 },
  step: {
    width: ValuePx(248),
    minHeight: ValuePx(232),
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: greys.grey1,
  },
  number: {
    width: ValuePx(25),
    height: ValuePx(25),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ValuePx(25),
    backgroundColor: brands.yellow,
  },
  stepPicture: { width: ValuePx(80), height: ValuePx(80) },
  stores: { marginTop: 32 },
});
