/*
 * Shows form fields, radio buttons, switches, a select and text blocks in fixed states. Fields
 * inside a Form work with a Redux store that belongs to this page, and a small wrapper dispatches
 * actions to bring one form into a state that otherwise needs a customer's typing. The remaining
 * components get their state straight from props, with constant values and handlers that do
 * nothing, so what they show doesn't depend on the store's form data.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { ZOVFloatedFormInput } from '@/components/forms/ZOVFloatedFormInput';
import { ZOVFormInput } from '@/components/forms/ZOVFormInput';
import { ZOVRadio } from '@/components/forms/ZOVRadio';
import { ZOVRadioButtonFormGroup } from '@/components/forms/ZOVRadioButtonFormGroup';
import { ZOVRadioButtonGroup } from '@/components/forms/ZOVRadioButtonGroup';
import { ZOVSearchInput } from '@/components/forms/ZOVSearchInput';
import { ZOVSelect } from '@/components/forms/ZOVSelect';
import { ZOVSwitch } from '@/components/forms/ZOVSwitch';
import { ZOVTextFeedback } from '@/components/forms/ZOVTextFeedback';
import { ZOVTextFormInput } from '@/components/forms/ZOVTextFormInput';
import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { changeField, touchFields } from '@/core/form/actions';
import { Form } from '@/core/form/Form';
import { FormReducer } from '@/core/form/FormReducer';
import { requireField, validCpf, validEmail } from '@/core/form/validators';
import { useAppDispatch } from '@/core/state';
import { styleText } from '@/theme/createStyles';
import { cellphoneMask, cpfMask } from '@/utils/masks';

import { Section } from './Section';

/**
 * The forms customer, card and gender share this store. Actions name the form they are meant for,
 * so two forms on this page shouldn't have the same name. The store is created once with the
 * module and keeps its values if the page is mounted again.
 */
const store = createStore(combineReducers({ form: FormReducer }));
const ignore = () => {};
/**
 * Just a picture, with no press handler: the field's secureTextEntry is set by hand beside it. The
 * two have to be kept in step, visibility with the hidden password and visibility_off with the
 * shown one.
 */
const eye = (name: 'visibility' | 'visibility_off') => <ZOVIcon name={name} />;

/** Fields, choices and lists in the states that a customer meets. */
export const KitFields = () => (
  <Provider store={store}>
    <View style={{ backgroundColor: 'white' }}>
      <Section title="ZOVFloatedFormInput: at rest, filled, good, wrong">
        <Form name="customer" initialValues={{ cpf: '529.982.247-25', email: 'ana@' }}>
          <Left name="email">
            <ZOVFloatedFormInput name="firstName" label="Nome" validate={requireField} />
            <ZOVFloatedFormInput name="cpf" label="CPF" normalize={cpfMask} validate={validCpf} />
            <ZOVFloatedFormInput name="cellphone" label="Celular" normalize={cellphoneMask} />
            <ZOVFloatedFormInput name="email" label="E-mail" validate={validEmail} />
          </Left>
        </Form>
      </Section>
      <Section title="ZOVTextInput: v4 at rest, focused, filled, wrong">
        <ZOVTextInput v4 float label="Celular" kind="cellphone" value="" />
        <ZOVTextInput v4 float autoFocus label="Celular" kind="cellphone" value="" />
        <ZOVTextInput v4 float label="Celular" kind="cellphone" value={cellphoneMask('11987654321')} />
        <ZOVTextInput
          v4
          float
          label="Celular"
          kind="cellphone"
          value="(11) 9876"
          invalidInput
          errorMessage="sign-up:error-cellphone"
        />
      </Section>
      <Section title="password hidden and shown, disabled, read-only">
        <ZOVTextInput float label="Senha" kind="password" value="Senha@123" secureTextEntry right={eye('visibility')} />
        <ZOVTextInput
          float
          label="Senha"
          kind="password"
          value="Senha@123"
          secureTextEntry={false}
          right={eye('visibility_off')}
        />
        <ZOVTextInput float label="CPF cadastrado" value="529.982.247-25" editable={false} />
        <ZOVTextInput
          float
          label="Data de nascimento"
          value="14/03/1988"
          pointerEvents="none"
          alertMessage="Fale com a gente para mudar."
        />
      </Section>
      <Section title="stacked label, placeholder">
        <ZOVTextInput label="Cupom" placeholder="Digite o cupom" value="" onChangeText={ignore} />
        <ZOVTextInput placeholder="Digite o código de barras" value="" />
      </Section>
      <Section title="what the system fills in">
        <Form name="card">
          <ZOVTextFormInput name="cardNumber" label="Número do cartão" />
          <ZOVTextFormInput name="cardName" label="Nome no cartão" />
          <ZOVTextFormInput name="cardExpiry" label="Validade" />
          <ZOVTextFormInput name="cardCode" label="CVV" />
        </Form>
      </Section>
      <Section title="ZOVRadio, ZOVSwitch">
        <Row>
          <ZOVRadio onPress={ignore} />
          <ZOVRadio checked onPress={ignore} />
          <ZOVRadio checked secundary onPress={ignore} />
          <ZOVSwitch checked={false} onPress={ignore} />
          <ZOVSwitch checked onPress={ignore} />
        </Row>
      </Section>
      <Section title="ZOVRadioButtonFormGroup">
        <Form name="gender" initialValues={{ gender: 'F' }}>
          <ZOVFormInput name="gender" component={ZOVRadioButtonFormGroup} options={genders} />
        </Form>
      </Section>
      <Section title="ZOVRadioButtonGroup">
        <ZOVRadioButtonGroup options={sellers} checkedIndex={0} hideSecondTitleOnActive showOnlyChildrenActive />
      </Section>
      <Section title="ZOVSelect, ZOVSearchInput">
        <ZOVSelect items={states} selectedItem={states[1]} onItemChange={ignore} label="Estado" testID="select" />
        <View style={{ backgroundColor: styleText('$ecommercePrimaryColor'), paddingHorizontal: 12 }}>
          <ZOVSearchInput autoFocus={false} onSubmit={ignore} right={<ZOVIcon name="search" color="white" />} />
        </View>
      </Section>
      <Section title="ZOVTextFeedback, ZOVTextBlock">
        <ZOVTextFeedback help message="Esqueci minha senha" onPress={ignore} />
        <ZOVTextFeedback message="CPF não encontrado. Fale com a gente" onPress={ignore} />
        <ZOVTextBlock texts={[{ textKey: 'Retire em: ' }, null, { textKey: 'Loja Pinheiros', bold: true }]} />
      </Section>
    </View>
  </Provider>
);

/**
 * Defined below its use, like the lists that follow. That works because KitFields reads them when
 * it renders, and by then the whole module has run.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>{children}</View>
);
/**
 * The value 'F' is also the form's initial value, so the first option starts out chosen. If the
 * values change here, the initial value has to change with them.
 */
const genders = [
  { label: 'Feminino', value: 'F' },
  { label: 'Masculino', value: 'M' },
  { label: 'Prefiro não informar', value: 'N' },
];
/**
 * The first seller, which checkedIndex 0 selects, has content of its own to show, and the second
 * has none. The second's long title tests how the row copes with little room.
 */
const sellers = [
  { title: 'Ruvena', secondTitle: 'R$ 189,90', children: <ZOVText textKey="Entrega em 2 dias úteis" /> },
  { title: 'Casa & Cozinha Comércio Eletrônico', secondTitle: 'R$ 174,90' },
];
/**
 * The name serves as both key and value, so the names must stay unique. The select above shows
 * states[1], which is Pernambuco; adding a state before it changes the selected one.
 */
const states = ['Paraná', 'Pernambuco', 'Piauí', 'Rio de Janeiro', 'Rio Grande do Norte', 'Rio Grande do Sul'].map(
  (value) => ({ key: value, value }),
);

/** Renders the form as after the customer has entered a telephone and left the named field. */
function Left({ name, children }: { name: string; children: ReactNode }) {
  // Needs the Redux provider above it. The form's name is fixed to customer in both actions, so
  // wrapping another form's fields in this component would still change the customer form.
  const dispatch = useAppDispatch();
  // React runs the effects of children before those of their parent, so whatever the fields do on
  // mounting comes before these two actions. The effect runs after the first render, which means
  // the form is drawn once without the telephone and then again with it.
  useEffect(() => {
    // The number goes directly to the store and not through the field's input, so it is written
    // here with its brackets and hyphen already in place.
    dispatch(changeField('customer', 'cellphone', '(11) 98765-4321'));
    // Marks the named field as one that the customer has left. For email, whose initial value
    // 'ana@' is no complete address, this gives the state in which a field shows that it is wrong.
    // The name field, which isn't touched, stays at rest although it is required and empty.
    dispatch(touchFields('customer', name));
  }, [dispatch, name]);
  // Adds no view of its own, so the fields are laid out as if they stood directly in the form.
  return children;
}
