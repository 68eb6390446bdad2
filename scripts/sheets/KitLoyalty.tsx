/*
 * Shows the ribbons, ratings, buttons, tables and other pieces of the loyalty area on one white
 * page. Ribbons and star types aren't listed by hand: they are read from the ribbon modules and
 * from ZOVStarTypeEnum, so an addition there appears here by itself. Most other pieces get fixed
 * props, among them edge values such as a progress of 130% or 2.5 active stars out of 5. Shot is
 * the one part with state, as it has to mount a view, capture it and then render the picture.
 * KitLoyalty stays unaware of that and simply places it in a section.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { ZOVActionButton } from '@/components/buttons/ZOVActionButton';
import { ZOVStoreButtonFooter } from '@/components/buttons/ZOVStoreButtonFooter';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVSectionDivider } from '@/components/layout/ZOVSectionDivider';
import { ZOVSectionHeader } from '@/components/layout/ZOVSectionHeader';
import { ZOVList } from '@/components/lists/ZOVList';
import { ZOVTable } from '@/components/lists/ZOVTable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { type ViewShotHandle, ZOVViewShot } from '@/components/media/ZOVViewShot';
import * as horizontal from '@/components/offers/HorizontalRibbons';
import { PortalCartIcon, WholeSaleCategoryTitle } from '@/components/offers/RibbonVectors';
import * as vertical from '@/components/offers/VerticalRibbons';
import { ZOVHorizontalCardList } from '@/components/offers/ZOVHorizontalCardList';
import { ZOVOrby } from '@/components/offers/ZOVOrby';
import { ZOVProgressBar } from '@/components/offers/ZOVProgressBar';
import { ZOVSpecialEventStripeCard } from '@/components/offers/ZOVSpecialEventStripeCard';
import { ZOVStarsRange } from '@/components/offers/ZOVStarsRange';
import { ZOVListDetailMenu } from '@/components/popups/ZOVListDetailMenu';
import { ZOVHeaderRuvix } from '@/components/screen/ZOVHeaderRuvix';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVStarTypeEnum } from '@/core/enums/ZOVStarTypeEnum';
import { styleText } from '@/theme/createStyles';

import { Section } from './Section';

/**
 * Given wherever a handler is needed for a piece to be shown as pressable. Some pieces, such as
 * the second section header and the last footer button, are left without one.
 */
const ignore = () => {};
/**
 * The const assertion keeps 'row' and 'wrap' as literals, which the style types demand of an
 * object declared outside the JSX. It is shared by several sections, and the vertical ribbons
 * place their own gap of 20 after it to override the 12.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
/**
 * Takes a whole module namespace and yields pairs of export name and component. Each export of the
 * two ribbon modules that exists at run time must therefore be a component that renders without
 * props, because it is drawn with none. Export names are unique within a module, so they serve as
 * React keys.
 */
const all = (ribbons: Record<string, ComponentType>) => Object.entries(ribbons);

/**
 * Captures the upper view once and shows the result below it, so the two can be compared. The
 * picture lies outside the captured view and so never becomes part of the capture.
 */
function Shot() {
  // The handle arrives through refCallback while React commits the view, which is before the
  // effect runs. It lives in a ref because nothing drawn depends on it and storing it shouldn't
  // cause a render.
  const shot = useRef<ViewShotHandle>(null);
  // Undefined until the capture is done. In the meantime the image has no source, and its fixed
  // height and grey background keep its place on the page.
  const [uri, setUri] = useState<string>();
  // The empty dependency list allows one capture per mount, so the render caused by setUri doesn't
  // start another. The result is asked for as a data URI, which can be used directly as an image
  // source with no file to store. If there is no handle, the optional call skips the whole chain,
  // and void keeps the promise from being returned to React as if it were a cleanup.
  useEffect(() => void shot.current?.capture().then(setUri), []);
  return (
    <>
      <ZOVViewShot refCallback={(handle) => void (shot.current = handle)} options={{ result: 'data-uri' }}>
        <ZOVText v4 bold textKey="Pedido 4821 entregue" style={{ padding: 8, color: styleText('$primaryColor') }} />
      </ZOVViewShot>
      <ZOVImage source={{ uri }} resizeMode="contain" style={{ height: 40, backgroundColor: '#eee' }} />
    </>
  );
}

/** The loyalty area's pieces, ribbons and tables. */
export const KitLoyalty = () => (
  <View style={{ backgroundColor: 'white' }}>
    <Section title="horizontal ribbons">
      <View style={row}>
        {all(horizontal).map(([name, Ribbon]) => (
          <Ribbon key={name} />
        ))}
      </View>
    </Section>
    <Section title="vertical ribbons">
      <View style={[row, { gap: 20, padding: 8 }]}>
        {all(vertical).map(([name, Ribbon]) => (
          <ZOVCard key={name} base style={{ width: 68, height: 130 }}>
            <Ribbon />
          </ZOVCard>
        ))}
      </View>
    </Section>
    <Section title="WholeSaleCategoryTitle, PortalCartIcon">
      <WholeSaleCategoryTitle />
      <PortalCartIcon width={64} height={64} />
    </Section>
    <Section title="ZOVOrby, ZOVStarsRange">
      <View style={row}>
        {Object.values(ZOVStarTypeEnum).map((type) => (
          <ZOVOrby key={type} type={type} style={{ width: 28, height: 28, fontSize: 28 }} />
        ))}
      </View>
      <ZOVStarsRange total={5} active={2.5} />
      <ZOVStarsRange total={5} active={4} size={35} color={styleText('$secondaryAccent')} onClick={ignore} />
    </Section>
    <Section title="ZOVActionButton, ZOVList">
      <View style={{ flexDirection: 'row' }}>
        <ZOVActionButton
          containerStyle={{ flex: 1 }}
          title="Ofertas"
          iconName="percent"
          buttonColor="#DD9627"
          onPress={ignore}
        />
        <ZOVActionButton containerStyle={{ flex: 1 }} title="Já comprei" iconName="paper2" onPress={ignore} />
        <ZOVActionButton containerStyle={{ flex: 1 }} title="Pedidos" iconName="order" onPress={ignore} />
      </View>
      <ZOVList
        data={[{ title: 'FRUTAS E VERDURAS' }, { title: 'PADARIA' }]}
        itemKey="title"
        capitalize
        onItemPress={ignore}
      />
    </Section>
    <Section title="ZOVStoreButtonFooter, ZOVHeaderRuvix">
      <ZOVStoreButtonFooter title="CONTINUAR" />
      <ZOVStoreButtonFooter title="CONTINUAR" isLoading />
      <ZOVStoreButtonFooter title="CONTINUAR" disabled />
      <ZOVHeaderRuvix />
    </Section>
    <Section title="ZOVProgressBar">
      <ZOVProgressBar progress="0%" />
      <ZOVProgressBar progress="40%" />
      <ZOVProgressBar progress="130%" colorBar="$errorRed" />
    </Section>
    <Section title="ZOVSectionHeader, ZOVSectionDivider">
      <ZOVSectionHeader title={{ smallText: 'Ofertas para você', bigText: 'Descontos' }} onMorePress={ignore} />
      <ZOVSectionDivider />
      <ZOVSectionHeader title={{ smallText: 'Necessário para', bigText: 'Resgate' }} isBiggerTextAbove />
    </Section>
    <Section title="ZOVHorizontalCardList">
      <ZOVHorizontalCardList>
        {['Feira', 'Café', 'Limpeza', 'Adega', 'Pet'].map((name) => (
          <ZOVCard key={name} base style={{ width: 138, height: 80, marginHorizontal: 6, justifyContent: 'center' }}>
            <ZOVText v4 center textKey={name} />
          </ZOVCard>
        ))}
      </ZOVHorizontalCardList>
    </Section>
    <Section title="ZOVViewShot, and the picture that it took">
      <Shot />
    </Section>
    <Section title="ZOVListDetailMenu">
      <ZOVListDetailMenu>
        <ZOVText textKey="Como funciona" />
      </ZOVListDetailMenu>
    </Section>
    <Section title="ZOVSpecialEventStripeCard">
      <View style={{ height: 40, backgroundColor: '#eee' }} />
      <ZOVSpecialEventStripeCard
        stringStorage="sheet"
        color={styleText('$purpleHeart')}
        text="Troque seus pontos até <b>31 de dezembro</b> e ganhe o <b>dobro</b> do valor em prêmios."
      />
    </Section>
    <View style={{ backgroundColor: styleText('$backgroundColor') }}>
      <Section title="ZOVTable">
        <ZOVTable
          title="Tabela Nutricional"
          subtitle="<p>Porção de <b>30 g</b> (2 colheres de sopa)</p>"
          priorityColumn={0}
          data={[
            ['ITEM', 'QTDE. POR PORÇÃO', 'VALORES DIÁRIOS'],
            ['Valor energético', '120 kcal', '6%'],
            ['Carboidratos', '24 g', '8%'],
            ['Proteínas', '3,1 g', '4%'],
          ]}
          footnote="* Valores diários com base em uma dieta de 2.000 kcal."
        />
      </Section>
    </View>
  </View>
);
