import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { ZOVFloatedFormInput } from '@/components/fields/ZOVFloatedFormInput';
import { ZOVTextInput } from '@/components/fields/ZOVTextInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { touchFields } from '@/core/form/actions';
import { Form } from '@/core/form/Form';
import { FormReducer } from '@/core/form/FormReducer';
import { useAppDispatch } from '@/core/state';
import { cellphoneMask, cpfMask } from '@/utils/masks';
import { requireField, validCpf, validEmail } from '@/utils/validators';

import { Section } from './Section';

const store = createStore(combineReducers({ form: FormReducer }));
const ignore = () => {};
const eye = (name: 'visibility' | 'visibility_off') => <ZOVIcon name={name} />;

/** Fields, choices and lists in the states that a customer meets. */
export const KitFields = () => (
  <Provider store={store}>
    <View style={{ backgroundColor: 'white' }}>
      <Section title="ZOVFloatedFormInput: at rest, filled, wrong">
        <Form name="customer" initialValues={{ cpf: '529.982.247-25', email: 'ana@' }}>
          <Left name="email">
            <ZOVFloatedFormInput name="firstName" label="Nome" validate={requireField} />
            <ZOVFloatedFormInput name="cpf" label="CPF" normalize={cpfMask} validate={validCpf} />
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
    </View>
  </Provider>
);

/** As after the customer has left the field. */
function Left({ name, children }: { name: string; children: ReactNode }) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(touchFields('customer', name)), [dispatch, name]);
  return children;
}
