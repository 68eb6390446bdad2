/*
 * Lays out the kit's texts, icons, buttons and links section by section, followed by the product
 * cards. Variants come from mapping over short lists of words, each of which is turned into a prop
 * that is set to true, so one block of markup draws a whole family. Nothing here holds state:
 * states such as disabled and loading are fixed props, and presses go to a handler that does
 * nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVButtonFooter } from '@/components/buttons/ZOVButtonFooter';
import { ZOVBuyOnline } from '@/components/buttons/ZOVBuyOnline';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVOldButton } from '@/components/buttons/ZOVOldButton';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { styleText } from '@/theme/createStyles';

import { ProductCards } from './ProductCards';
import { Section } from './Section';

const press = () => {};
/**
 * These words are used as prop names: 'bold' becomes {...{ bold: true }}, the same as writing bold
 * on the element. A word must therefore match a prop of ZOVText exactly. Mapped for the older and
 * the newer look, the five weights give ten lines.
 */
const weights = ['light', 'medium', 'semiBold', 'bold', 'black'] as const;
/**
 * Each type gets its own section with the same five buttons: large, with an icon, disabled,
 * loading and with a long text. The long text stands in a half-width button, where it has the
 * least room.
 */
const types = ['primary', 'secondary', 'neutral'] as const;
/**
 * Also prop names, from the largest to the smallest. The buttons share one text and icon, so that
 * size is the one difference between them.
 */
const sizes = ['xLarge', 'large', 'medium', 'small', 'xSmall'] as const;
/**
 * The same sentence in each weight and look, so that differences in width and weight can be
 * compared line by line.
 */
const sentence = 'Ofertas da semana perto de você';

/** The kit's texts, icons, buttons and links in their states, in the older and the newer look. */
export const KitControls = () => (
  <View>
    {[false, true].map((v4) => (
      <Section key={String(v4)} title={v4 ? 'ZOVText v4' : 'ZOVText'}>
        <ZOVText v4={v4} textKey={sentence} />
        {weights.map((weight) => (
          <ZOVText key={weight} v4={v4} {...{ [weight]: true }} textKey={sentence} />
        ))}
        <ZOVText v4={v4} italic bold textKey={sentence} />
        <ZOVText v4={v4} uppercase underline center textKey="sublinhado e centrado" />
      </Section>
    ))}
    <Section title="ZOVIcon">
      <Row>
        <ZOVIcon name="search" />
        <ZOVIcon name="cart" color={styleText('$primaryColor')} />
        <ZOVIcon name="heart" size={32} color={styleText('$errorRed')} />
        <ZOVIcon name="cart-add" size={40} style={{ color: styleText('$secondaryColor') }} />
      </Row>
    </Section>
    {types.map((type) => (
      <Section key={type} title={`ZOVButton ${type}`}>
        <ZOVButton {...{ [type]: true }} large text="Adicionar ao carrinho" onPress={press} />
        <Row>
          <ZOVButton
            {...{ [type]: true }}
            text="Comprar"
            leftIcon="cart"
            onPress={press}
            containerStyle={styles.half}
          />
          <ZOVButton {...{ [type]: true }} text="Comprar" disabled onPress={press} containerStyle={styles.half} />
        </Row>
        <Row>
          <ZOVButton {...{ [type]: true }} text="Comprar" loading onPress={press} containerStyle={styles.half} />
          <ZOVButton {...{ [type]: true }} text="Adicionar ao carrinho" onPress={press} containerStyle={styles.half} />
        </Row>
      </Section>
    ))}
    <Section title="ZOVButton sizes">
      {sizes.map((size) => (
        <ZOVButton
          key={size}
          {...{ [size]: true }}
          text="Continuar para o pagamento"
          rightIcon="chevron-right"
          onPress={press}
        />
      ))}
      <ZOVButton secondary uppercase color="$errorRed" text="Cancelar pedido" onPress={press} />
    </Section>
    <Section title="ZOVOldButton, ZOVButtonFooter">
      <Row>
        <ZOVOldButton onPress={press} style={{ borderRadius: 5, backgroundColor: styleText('$primaryColor') }}>
          <ZOVText bold textKey="Entrar" style={styles.white} />
        </ZOVOldButton>
        <ZOVOldButton rounded onPress={press} style={{ backgroundColor: styleText('$secondaryColor') }}>
          <ZOVText bold textKey="Redondo" style={styles.white} />
        </ZOVOldButton>
        <ZOVOldButton disabled onPress={press} style={{ borderRadius: 5 }}>
          <ZOVText bold textKey="Inativo" style={styles.white} />
        </ZOVOldButton>
      </Row>
      <ZOVButtonFooter onPress={press}>
        <ZOVText bold textKey="Finalizar compra" style={styles.white} />
      </ZOVButtonFooter>
    </Section>
    <Section title="ZOVLink, ZOVBuyOnline">
      <Row>
        <ZOVLink text="Ver regulamento" onPress={press} />
        <ZOVLink v4 semiBold text="Ver todas as lojas" onPress={press} />
        <ZOVLink disabled text="Reenviar código" onPress={press} />
      </Row>
      <ZOVBuyOnline onPress={press} />
    </Section>
    <ProductCards />
  </View>
);

/**
 * Defined after KitControls, which is fine because it is first used when KitControls renders,
 * after the module has run.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * This is React Native's plain StyleSheet, which doesn't know the theme's $ names; colours from
 * the theme go through styleText in the markup. In half, flex: 1 lets two buttons share a row
 * equally, and the zero margin leaves the row's gap as the space between them: in a row of 300
 * each gets (300 - 12) / 2 = 144.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { flex: 1, marginHorizontal: 0 },
  white: { color: 'white' },
});
