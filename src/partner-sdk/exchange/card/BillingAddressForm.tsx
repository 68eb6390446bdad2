/*
 * Edits a draft of the billing address and passes it to the parent only when saving finds no
 * mistake. Each field holds its value with a status and message, which the rules update while
 * typing and on leaving the field. The postal code can also be looked up at the back-end, which
 * changes that field's status alone. Closing the form by the header or a back press discards the
 * draft.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';
import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { digitsOf } from '@/utils/digitsOf';

import { Button } from '../../design-system/Button';
import { Header } from '../../design-system/Header';
import { Select } from '../../design-system/Select';
import { TextField, type TextFieldProps } from '../../design-system/TextField';
import { OrbyThemeDefault } from '../../design-system/theme';
import { apiClient } from '../../services/clients';
import { ufList } from '../../utils/ufList';
import { type AddressFields, type BillingAddress, findFirstError, rules } from './billingAddress';
import { validField, invalidField } from './cardField';

interface BillingAddressFormProps {
  /**
   * Undefined as long as no address was saved; the form then starts empty.
   */
  readonly addressCard: BillingAddress | undefined;
  /**
   * Called with the whole address right before closeModal, and not while the member is still
   * typing.
   */
  readonly setAddressCard: (address: BillingAddress) => void;
  readonly closeModal: () => void;
}

/** Form for the card's billing address, prefilled with the current one. */
export function BillingAddressForm({ addressCard, setAddressCard, closeModal }: BillingAddressFormProps) {
  // The prop is read only when the form mounts. That is enough in CreditCardPage, which mounts the
  // form anew at each opening and so prefills the address saved last.
  const [fields, setFields] = useState<AddressFields>(addressCard ?? {});
  const [isSearching, setSearching] = useState(false);
  // The form is shown in place of the card page, not as a route of its own, so the back press has
  // to be tied to closing it.
  useBackPress(closeModal);
  // Merges into the latest state instead of the state of one render. A lookup that ends late
  // therefore keeps what was typed into the other fields meanwhile.
  const change = (changes: AddressFields) => setFields((before) => ({ ...before, ...changes }));

  /** Props of the text field for `name`. */
  const field = (name: keyof typeof rules, label: string): TextFieldProps => ({
    label,
    accessibilityLabel: label,
    value: fields[name]?.value ?? '',
    status: fields[name]?.status,
    message: fields[name]?.message,
    onChangeText: (text) => change({ [name]: rules[name].onChange(text, fields[name]) }),
    // Some rules have no check on leaving. State changes only when there is an error, so leaving a
    // correct field keeps its present status.
    onBlur: () => {
      const error = rules[name].onBlur?.(fields[name]?.value ?? '');
      if (error) change({ [name]: error });
    },
  });

  const search = async () => {
    const value = fields.zipCode?.value ?? '';
    setSearching(true);
    try {
      // The button is enabled at exactly 9 characters, which fits eight digits and a hyphen:
      // '01310-100' is requested as postalCode/01310100.
      const { data } = await apiClient.get<{ readonly PostalCode?: string } | undefined>(
        `postalCode/${digitsOf(value)}`,
      );
      // An answer without a PostalCode, or without a body, means that the code does not exist. A
      // failed request gets a different message below, since it says nothing about the code.
      change({ zipCode: data?.PostalCode ? validField(value) : invalidField(value, 'CEP não encontrado.') });
    } catch {
      change({ zipCode: invalidField(value, 'Não foi possível verificar o CEP. Tente novamente.') });
    }
    // Reached after success and failure alike, because the catch block does not rethrow; the
    // button would otherwise keep loading.
    setSearching(false);
  };
  // Shows one mistake at a time: findFirstError returns the change that marks the field, and the
  // form stays open. Saving does not require a postal code lookup beforehand.
  const save = () => {
    const mistake = findFirstError(fields);
    if (mistake) change(mistake);
    else {
      // The country is added here because its select is fixed to BR and writes nothing to
      // `fields`.
      setAddressCard({ ...fields, country: 'BR' });
      closeModal();
    }
  };

  return (
    <KeyboardRoom style={styles.page}>
      <Header titleCenter="Novo endereço de fatura" iconLeft={{ iconSource: 'chevron-left', onPress: closeModal }} />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        <TextField {...field('zipCode', 'CEP')} type="zip-code" placeholder="Digite seu cep" />
        <Button
          text="Buscar"
          buttonBackgroundColor="primaryLight"
          loading={isSearching}
          disabled={fields.zipCode?.value.length !== 9}
          onPress={search}
        />
        <TextField {...field('address', 'Endereço*')} />
        <View style={styles.row}>
          <View style={styles.half}>
            <TextField {...field('numberAddress', 'Número*')} />
          </View>
          <View style={styles.half}>
            <TextField {...field('complement', 'Complemento')} />
          </View>
        </View>
        <TextField {...field('district', 'Bairro*')} />
        <TextField {...field('city', 'Cidade*')} />
        <Select
          label="Estado*"
          list={ufList}
          defaultValue={fields.state?.value}
          status={fields.state?.status}
          message={fields.state?.message}
          onSelect={(value) => change({ state: validField(value) })}
        />
        <Select label="País*" list={countries} defaultValue="BR" hasSelect={false} onSelect={() => {}} />
        <Button
          text="Atualizar endereço"
          iconLeft
          iconSource="check-circle"
          buttonBackgroundColor="green"
          onPress={save}
        />
      </ScrollView>
    </KeyboardRoom>
  );
}

/**
 * Declared below the component but ready in time, as the component reads it only when rendering,
 * after the module has been evaluated.
 */
const countries = [{ value: 'BR', label: 'BR' }];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  form: { gap: 20, padding: 16 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});
