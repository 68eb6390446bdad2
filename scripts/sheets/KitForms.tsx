/*
 * Lays out form pieces other than plain text fields in titled sections, with fixed props that put
 * them in states such as empty, typed, chosen or wrong. One Redux store holds the forms named
 * terms, empty and address, which the form name keeps apart. Some states are reached only after
 * mounting: Filled and Left dispatch form actions from effects, so the first render comes before
 * those changes. Both have to stay under the Provider, since they take dispatch from its context.
 * Code keeps its value in React state instead and doesn't use the store itself.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { ZOVAddressForm } from '@/components/forms/ZOVAddressForm';
import { ZOVCheckBox } from '@/components/forms/ZOVCheckBox';
import { ZOVCheckBoxRadioForm } from '@/components/forms/ZOVCheckBoxRadioForm';
import { ZOVChip } from '@/components/forms/ZOVChip';
import { ZOVConfirmationCodeInput } from '@/components/forms/ZOVConfirmationCodeInput';
import { ZOVContainedInput } from '@/components/forms/ZOVContainedInput';
import { ZOVFormStepsProgress } from '@/components/forms/ZOVFormStepsProgress';
import { ZOVQuestionCard } from '@/components/forms/ZOVQuestionCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { changeField, touchFields } from '@/core/form/actions';
import { Form } from '@/core/form/Form';
import { FormReducer } from '@/core/form/FormReducer';
import { requireTerms } from '@/core/form/validators';
import { useAppDispatch } from '@/core/state';
import { styleText } from '@/theme/createStyles';

import { Section } from './Section';

/**
 * The real form reducer is mounted under the key "form", and the store is built once when the
 * module loads. Values therefore outlive a remount of KitForms, and a second copy on the same page
 * would share them.
 */
const store = createStore(combineReducers({ form: FormReducer }));
/**
 * A handler that does nothing leaves the props as they were, so pressing or typing never changes a
 * value passed in from here.
 */
const ignore = () => {};

/** Parts of forms other than text fields. */
export const KitForms = () => (
  <Provider store={store}>
    <View style={{ backgroundColor: 'white' }}>
      <Section title="ZOVQuestionCard">
        <ZOVQuestionCard
          question="Com que frequência você faz compras?"
          answers={[
            { IdResposta: 1, DescResposta: 'Toda semana' },
            { IdResposta: 2, DescResposta: 'Uma vez por mês' },
          ]}
          checked={2}
        />
      </Section>
      <Section title="ZOVFormStepsProgress">
        <ZOVFormStepsProgress progress={50} label="sign-up:first-step-progress" />
        <ZOVFormStepsProgress progress={100} label="sign-up:second-step-progress" />
      </Section>
      <Section title="ZOVConfirmationCodeInput: empty, typed, wrong">
        <ZOVConfirmationCodeInput onChange={ignore} />
        <Code />
        <ZOVConfirmationCodeInput token="204816" isInvalid onChange={ignore} />
      </Section>
      <Section title="ZOVContainedInput">
        <ZOVContainedInput
          placeholder="Digite uma loja ou localidade"
          rightIcon={<ZOVIcon name="search4" size={20} />}
        />
        <ZOVContainedInput value="Avenida Paulista" leftIcon={<ZOVIcon name="pin" size={20} />} />
      </Section>
      <Section title="ZOVCheckBox, ZOVCheckBoxRadioForm: wrong">
        <Row>
          <ZOVCheckBox onPress={ignore} />
          <ZOVCheckBox checked onPress={ignore} />
          <Form name="terms">
            <Left>
              <ZOVCheckBoxRadioForm name="terms" required={requireTerms} InputComponent={ZOVCheckBox} />
              <ZOVText textKey="Li e concordo com os termos" style={{ fontSize: 14 }} />
            </Left>
          </Form>
        </Row>
      </Section>
      <Section title="ZOVAddressForm: empty, filled without a number">
        <Form name="empty">
          <ZOVAddressForm formName="empty" handleZipCode={ignore} />
        </Form>
        <Form name="address" initialValues={{ hasntNumber: true, complement: 'Casa 2' }}>
          <Filled />
          <ZOVAddressForm formName="address" handleZipCode={ignore} />
        </Form>
      </Section>
      <Section title="ZOVChip">
        <Row>
          <ZOVChip text="Mercearia" onPress={ignore} />
          <ZOVChip text="Perto de mim" icon={<ZOVIcon name="pin" size={16} />} onPress={ignore} />
          <ZOVChip
            text="Gold"
            isSelected
            onPress={ignore}
            styles={{ content: { backgroundColor: styleText('$primaryColorV2Colors') }, text: { color: 'white' } }}
          />
        </Row>
      </Section>
    </View>
  </Provider>
);

/**
 * Draws nothing and exists for its effect. It sits inside the address form, next to
 * ZOVAddressForm, and writes to that form by name, so the 'address' in its actions must match the
 * name and formName given there.
 */
function Filled() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The neighborhood is left out here and in the form's initialValues, so the form shows filled
    // fields beside one that has no value.
    const address = {
      zipCode: '01310-100',
      street: 'Avenida Paulista',
      city: 'São Paulo',
      state: { key: 'SP', value: 'São Paulo' },
    };
    // One action goes out per field, in the order written: zipCode, street, city, state. The state
    // is passed whole, as a key and value pair, not as the text 'SP'.
    for (const [field, value] of Object.entries(address)) dispatch(changeField('address', field, value));
    // Marks the field that was given no value as touched, which is the condition of a customer who
    // went past it without filling it in.
    dispatch(touchFields('address', 'neighborhood'));
  }, [dispatch]);
  return null;
}

/**
 * Unlike the two code inputs beside it, this one gets its own changes back through setToken, so it
 * can be typed in.
 */
function Code() {
  // Three digits, against the six of the wrong code '204816', give a half-typed code.
  const [token, setToken] = useState('204');
  return <ZOVConfirmationCodeInput autoFocus token={token} onChange={setToken} />;
}

/**
 * Being a constant, Row can't be hoisted like the functions here. KitForms may still use it above
 * this line, because it reads Row when it renders, after the module has loaded.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }}>{children}</View>
);

/** Renders the form as after the customer has tried to submit it. */
function Left({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  // The first 'terms' is the form and the second is the field in it. The void drops what dispatch
  // returns, since an effect may return nothing but a cleanup function.
  useEffect(() => void dispatch(touchFields('terms', 'terms')), [dispatch]);
  return children;
}
