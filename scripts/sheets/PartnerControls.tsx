/*
 * Lays out one fixed sample for each look of the kit's pressable parts and headers, grouped in
 * titled sections under a single ParamsProvider. The samples get their state through props such as
 * loading, disabled or checked, and this code holds no state of its own. Pair and Disc are small
 * layout helpers that give the samples a bounded width, and both rely on the style sheet at the
 * end. That sheet takes its error colour from the default theme, which is read when the module
 * loads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/partner-sdk/design-system/Button';
import { Callout } from '@/partner-sdk/design-system/Callout';
import { Checkbox } from '@/partner-sdk/design-system/Checkbox';
import { Header } from '@/partner-sdk/design-system/Header';
import { IconButton } from '@/partner-sdk/design-system/IconButton';
import { Illustrations } from '@/partner-sdk/design-system/images/Illustrations';
import { Link } from '@/partner-sdk/design-system/Link';
import { OrbyThemeDefault } from '@/partner-sdk/design-system/theme';
import { ParamsProvider } from '@/partner-sdk/providers/ParamsProvider';

import { Section } from './Section';

/**
 * Shared handler that does nothing. It lets the samples look and react as pressable parts while a
 * press changes nothing on the page, so a state shown here stays the one its props ask for as far
 * as this code is concerned.
 */
const press = () => {};
/**
 * Read straight from the default theme, not from a context, because it is needed outside any
 * component. It must stay above the style sheet: styles.delete reads status.error while the module
 * loads, and a const used before its declaration throws.
 */
const { status } = OrbyThemeDefault.colorsOrby;

/** Buttons, links and toggles of the partner programme, in their states. */
export const PartnerControls = () => (
  <ParamsProvider>
    <Section title="Button">
      <Button text="Trocar agora" onPress={press} />
      <Button text="Voltar para o início" buttonBackgroundColor="primaryLight" onPress={press} />
      <Button text="Confirmar troca" buttonBackgroundColor="green" iconLeft iconSource="check-circle" onPress={press} />
      <Button
        text="Excluir item"
        iconLeft
        iconSource="trash"
        iconColor="white"
        onPress={press}
        textStyle={styles.white}
        style={styles.delete}
      />
      <Pair>
        <Button text="Aguarde" loading onPress={press} />
        <Button text="Indisponível" disabled onPress={press} />
      </Pair>
      <Pair>
        <Button text="Cancelar" cancelButton onPress={press} />
        <Button text="Adicionar" small iconLeft iconSource="plus" onPress={press} />
      </Pair>
      <Pair>
        <Button text="Cancelar" cancelButton small onPress={press} />
        <Button text="Cancelar" cancelButton disabled onPress={press} />
      </Pair>
      <Pair>
        <Button text="Aguarde" loading small onPress={press} />
        <Button text="Avançar" small iconRight iconSource="chevron-right" onPress={press} />
      </Pair>
    </Section>
    <Section title="IconButton, Checkbox">
      <View style={styles.row}>
        <Disc width={32}>
          <IconButton iconSource="chevron-left" accessibilityLabel="Voltar" onPress={press} />
        </Disc>
        <Disc width={24}>
          <IconButton small iconSource="times" accessibilityLabel="Fechar" onPress={press} />
        </Disc>
        <Disc width={40}>
          <IconButton big iconSource="plus" accessibilityLabel="Mais" onPress={press} />
        </Disc>
        <Disc width={32}>
          <IconButton disabled iconSource="search" accessibilityLabel="Pesquisar" onPress={press} />
        </Disc>
        <Disc width={32}>
          <IconButton
            buttonBackgroundColor="transparent"
            iconSource="bell"
            accessibilityLabel="Notificações"
            onPress={press}
          />
        </Disc>
        <Checkbox accessibilityLabel="Opção" onPress={press} />
        <Checkbox accessibilityLabel="Opção" checked onPress={press} />
        <Checkbox accessibilityLabel="Opção" disabled onPress={press} />
        <Checkbox accessibilityLabel="Opção" checked disabled onPress={press} />
      </View>
    </Section>
    <Section title="Link">
      <Link text="Minha conta" iconRight icon="chevron-right" onPress={press} />
      <Link text="Ver regulamento" onPress={press} />
      <Pair>
        <Link text="Cancelar" cancelButton onPress={press} />
        <Link text="Enviar de novo" disabled onPress={press} />
      </Pair>
    </Section>
    <Section title="Callout">
      <Callout
        text="Aqui você acompanha o seu saldo e o histórico de atividades."
        firstButtonText="Próximo"
        secondButtonText="Pular"
      />
      <Callout text="Toque para ver os seus prêmios." bold arrowPosition="down" color={status.successLight} />
    </Section>
    <Section title="Header">
      <Header
        titleCenter="Prêmios para trocar"
        iconLeft={{ iconSource: 'chevron-left', onPress: press }}
        iconRight={{ iconSource: 'search', onPress: press }}
      />
      <Header
        iconLeft={{ iconSource: 'chevron-left', small: true, onPress: press }}
        secondComponentLeft={() => (
          <View style={styles.logo}>
            <Illustrations.orby width={68} height={33} />
          </View>
        )}
        componentRight={() => <Illustrations.ruvena width={56} height={12} />}
      />
      <Header
        titleCenter="Um título bem comprido que não cabe na barra"
        iconLeft={{ iconSource: { iconName: 'chevron-left' }, onPress: press }}
        doubleIconRight={{
          firstIcon: { iconSource: 'bell', onPress: press },
          secondIcon: { iconSource: 'search', onPress: press },
        }}
      />
      <Header titleLeft="Explorar" iconRight={{ iconSource: 'times', onPress: press }} />
    </Section>
  </ParamsProvider>
);

/**
 * Puts two samples side by side in equal halves. The tuple type makes the compiler reject one
 * child or three, since children are picked by index and a third would silently not be drawn. Both
 * halves have flex 1 and the row has a gap of 12, so a row 300 wide gives each sample (300 - 12) /
 * 2 = 144, whatever its text.
 */
const Pair = ({ children }: { children: [ReactNode, ReactNode] }) => (
  <View style={styles.row}>
    <View style={styles.half}>{children[0]}</View>
    <View style={styles.half}>{children[1]}</View>
  </View>
);
/**
 * Holds an icon button to a set width: 24 for the small sample, 40 for the big one and 32 for the
 * others. The width is passed by hand, so it has to change together with the small or big prop. In
 * the row above, the five discs take 32 + 24 + 40 + 32 + 32 = 160 and the eight gaps between the
 * nine items take 96, so 256 is used before the four checkboxes are counted.
 */
const Disc = ({ width, children }: { width: number; children: ReactNode }) => <View style={{ width }}>{children}</View>;

/**
 * Components above may refer to this sheet although it is declared last, because they read it when
 * they render, after the module has loaded. The row style serves both Pair and the line of icon
 * buttons, so a change to its gap moves both.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { flex: 1 },
  white: { color: 'white' },
  delete: { backgroundColor: status.error },
  logo: { marginLeft: 12 },
});
