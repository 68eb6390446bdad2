/*
 * Shows the kit's inputs, choices, cards and progress parts in titled sections, nearly all of them
 * frozen in a state given by props. The exception in this code is LiveToggle, which keeps its own
 * value so that one switch can really be flipped. The step names are shared by the two Stepper
 * samples, one with the full list and one with a shortened one. The bottom menu is wrapped in a
 * Redux Provider with orbyStore, and no other section gets that store. Row and the style sheet
 * supply the spacing.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

import { Accordion } from '@/partner-sdk/design-system/Accordion';
import { IncrementButton } from '@/partner-sdk/design-system/IncrementButton';
import { OrbyMoneyStatus } from '@/partner-sdk/design-system/OrbyMoneyStatus';
import { Radio } from '@/partner-sdk/design-system/Radio';
import { SearchField } from '@/partner-sdk/design-system/SearchField';
import { Select } from '@/partner-sdk/design-system/Select';
import { SelectList } from '@/partner-sdk/design-system/SelectList';
import { ServiceCard } from '@/partner-sdk/design-system/ServiceCard';
import { Slider } from '@/partner-sdk/design-system/Slider';
import { StarRating } from '@/partner-sdk/design-system/StarRating';
import { Stepper } from '@/partner-sdk/design-system/Stepper';
import { StepsText } from '@/partner-sdk/design-system/StepsText';
import { Tag } from '@/partner-sdk/design-system/Tag';
import { Text } from '@/partner-sdk/design-system/Text';
import { TextField } from '@/partner-sdk/design-system/TextField';
import { Toggle } from '@/partner-sdk/design-system/Toggle';
import { BottomMenu } from '@/partner-sdk/home/BottomMenu';
import { orbyStore } from '@/partner-sdk/store/orbyStore';

import { Section } from './Section';

/**
 * Stands in wherever a sample wants a handler. Nothing is stored when it runs, so the value or
 * checked prop passed to a sample does not change after a press; IncrementButton, for instance,
 * keeps receiving 2.
 */
const press = () => {};
/**
 * Both steppers map these names to objects with a name field. The first gets all four with the
 * number 2 as its current step. The second gets slice(1), which drops "Troca concluída" and leaves
 * three, with the step given as the string "2" and an error status. Adding a name here therefore
 * lengthens both samples, and reordering changes which name the second one loses.
 */
const steps = ['Troca concluída', 'Confirmado pelo parceiro', 'Pronto para retirar', 'Retirado com Sucesso'];

/** Fields, selects and steps of the partner programme. */
export const PartnerFields = () => (
  <View>
    <Section title="TextField">
      <View style={styles.fields}>
        <TextField autoFocus label="Nome" value="Ana" />
        <TextField label="E-mail" value="ana.moreira@example.com" status="success" message="E-mail disponível" />
        <TextField
          label="CEP"
          value="00000000"
          type="zip-code"
          status="error"
          message="O CEP informado é inválido. Por favor, preencha novamente"
        />
        <TextField label="CPF" value="52998224725" type="cpf" editable={false} />
        <TextField label="Número do cartão" type="credit-card" value="4111111111111111" icon="credit-card" />
        <TextField label="Sobrenome" placeholder="Digite aqui" icon="search" noIconBorder iconPress={press} />
        <TextField noField label="Orby" value="1.500 orby" />
        <TextField noField label="Código" value="123456" status="error" message="Código inválido" />
        <TextField noField label="Código" value="123456" status="success" icon="check-circle" />
      </View>
    </Section>
    <Section title="SearchField">
      <View style={styles.fields}>
        <SearchField value="cafeteira" />
        <SearchField value="01310-100" accessibilityLabel="CEP" iconLeft="map-marker-alt" iconRightHide />
        <SearchField value="fone" editable={false} />
      </View>
    </Section>
    <Section title="Radio, Toggle, IncrementButton">
      <Row>
        <Radio onPress={press} accessibilityLabel="Opção" />
        <Radio checked onPress={press} accessibilityLabel="Opção" />
        <Radio disabled checked accessibilityLabel="Opção" />
        <LiveToggle />
        <Toggle check accessibilityLabel="Ligado" />
        <Toggle check isDisabled accessibilityLabel="Parado" />
        <IncrementButton value={2} onIncrement={press} onDecrement={press} />
      </Row>
      <Radio checked onPress={press}>
        <Text style={styles.label}>Receber em casa</Text>
      </Radio>
    </Section>
    <Section title="Tag, StarRating, Slider">
      <Row>
        <Tag text="Ruvena" style={styles.tag} />
        <Tag small text="Kelmar" style={styles.tag} />
        <Tag promotional text="Promoção" />
      </Row>
      <StarRating ratingValue={4.5} onPress={press} />
      <StarRating ratingValue={2} disabled size={20} />
      <Slider values={[2, 7]} />
    </Section>
    <Section title="Select">
      <View style={styles.fields}>
        <Select label="Voltagem" list={[{ value: '110', label: '110 V' }]} defaultValue="110" onSelect={press} />
        <Select label="Estado*" list={[]} onSelect={press} status="error" message="Escolha um estado" />
      </View>
    </Section>
    <Section title="SelectList">
      <SelectList
        id="id"
        name="label"
        items={[
          { id: 1, label: 'Ruvena', selected: true },
          { id: 2, label: 'Casalto' },
        ]}
      />
    </Section>
    <Section title="ServiceCard">
      <Row>
        <ServiceCard visible text={'Juntar\norby'} icon="wallet" iconColor="#1BC035" onPress={press} />
        <ServiceCard visible isNew text={'Orby no\nCaixa'} icon="store" onPress={press} />
        <ServiceCard visible disabled text={'Transferir\npontos\nVezi'} icon="exchange-alt" onPress={press} />
      </Row>
    </Section>
    <Section title="Stepper, StepsText">
      <Stepper currentStep={2} array={steps.map((name) => ({ name }))} />
      <Stepper
        currentStep="2"
        currentStatus="error"
        array={steps.slice(1).map((name) => ({ name }))}
        containerWidth={80}
      />
      <StepsText
        data={[
          'Toque em <b>Trocar agora</b>.',
          'Confirme a troca e copie o código.',
          <Text key="3">Mostre o código.</Text>,
        ]}
      />
    </Section>
    <Section title="OrbyMoneyStatus">
      <OrbyMoneyStatus progress={40} remainingOrby={1500} />
      <OrbyMoneyStatus progress={100} />
    </Section>
    <Section title="BottomMenu">
      <Provider store={orbyStore}>
        <View style={styles.tabs}>
          <BottomMenu active text="Início" iconSource="home" style={styles.tab} />
          <BottomMenu text="Explorar" iconSource="search" style={styles.tab} />
          <BottomMenu text="Ler cupom" iconSource="qrcode" style={styles.tab} />
          <BottomMenu disabled text="Ajuda" iconSource="comments" style={styles.tab} />
        </View>
      </Provider>
    </Section>
    <Section title="Accordion">
      <Accordion title="Como trocar" iconName="gift">
        <Text>Toque em “Trocar agora” e confirme.</Text>
      </Accordion>
      <Accordion title="Em breve" disabled />
    </Section>
  </View>
);

/**
 * A component of its own so that its state stays next to the switch: a click renders this toggle
 * again and leaves the rest of the long page alone. It is declared at module level, which keeps
 * its identity the same between renders; declared inside PartnerFields it would be mounted anew on
 * each render there and fall back to off.
 */
function LiveToggle() {
  const [isOn, setOn] = useState(false);
  // The toggle is controlled: check comes from the state and onClick writes the opposite back.
  // Starting at false, the first click stores true and the next one false again. The two toggles
  // beside it receive a constant check and no onClick.
  return <Toggle check={isOn} onClick={() => setOn(!isOn)} accessibilityLabel="Receber novidades" />;
}

/**
 * Wraps, unlike the row in a plain flex layout, so samples that don't fit the sheet's width move
 * to a new line with the same gap of 12 between the lines.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * The fields style separates its children by 20, so the nine text fields have eight gaps, 160 in
 * all, and paddingTop adds 8 above the first. The tab style shares the menu's width evenly: four
 * tabs in 400 get 100 each. The tag style sets an automatic width with 14 of padding on either
 * side, and the promotional tag is left without it to show its own size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  fields: { gap: 20, paddingTop: 8 },
  label: { marginLeft: 8 },
  tabs: { flexDirection: 'row' },
  tab: { flex: 1 },
  tag: { width: 'auto', paddingHorizontal: 14 },
});
