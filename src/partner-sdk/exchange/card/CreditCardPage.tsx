/*
 * Collects the details of a credit card and its billing address in component state. Each change of
 * a card field runs through the check for that field, whose result supplies the value, status and
 * message to show. The address form takes the place of the whole page while it is open, but the
 * state lives in the page component, so the card details survive the switch. The button to the
 * confirmation is disabled at all times and has no handler.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';

import { Button } from '../../design-system/Button';
import { Header } from '../../design-system/Header';
import { Icon } from '../../design-system/icons/Icon';
import { Separator } from '../../design-system/Separator';
import { Text } from '../../design-system/Text';
import { TextField, type TextFieldProps } from '../../design-system/TextField';
import { OrbyThemeDefault } from '../../design-system/theme';
import { Touchable } from '../../design-system/Touchable';
import { goBackOrHome } from '../../services/navigation';
import { type BillingAddress, summaryOf } from './billingAddress';
import { BillingAddressForm } from './BillingAddressForm';
import { type CardField, validateExpiry, validField, limitLength } from './cardField';
import { CvvDialog } from './CvvDialog';

/**
 * Maps each field to the check that turns new text into the field's next state; the previous state
 * comes as an optional second argument. limitLength is called here once per limit and returns such
 * a check. Using `satisfies` instead of a type annotation keeps the exact keys, from which Field
 * is derived.
 */
const checks = {
  number: validField,
  expiry: validateExpiry,
  cvv: limitLength(4, 'Máximo 4 caracteres'),
  holder: limitLength(255, 'Diminua a quantidade de caracteres'),
  cpf: validField,
} satisfies Record<string, (value: string, before?: CardField) => CardField>;
/**
 * Follows the keys of `checks`, so a new field needs its check there before `field` accepts its
 * name.
 */
type Field = keyof typeof checks;

const { backgrounds, greys } = OrbyThemeDefault.colorsOrby;

/**
 * Form for a credit card and its billing address. Nothing leaves this page, since exchanges are paid with points only.
 */
export function CreditCardPage() {
  // A field that has not been edited yet is absent, and is shown as empty text without a status or
  // message.
  const [fields, setFields] = useState<Partial<Record<Field, CardField>>>({});
  // Undefined until the address form saves. This decides whether the page offers to add an address
  // or shows a summary that opens the form for changes.
  const [address, setAddress] = useState<BillingAddress>();
  // Swaps the page for the address form. It is a plain state flag, so no navigation takes place.
  const [isAddressShown, showAddress] = useState(false);
  const [isHelpShown, showHelp] = useState(false);

  // Bundles what the text fields have in common; the spread comes first in each of them, and the
  // mask, icon or autocompletion is added after it.
  const field = (name: Field, label: string): TextFieldProps => ({
    label,
    accessibilityLabel: label,
    value: fields[name]?.value ?? '',
    status: fields[name]?.status,
    message: fields[name]?.message,
    // The updater form gives the check the latest state of the field and leaves the other fields
    // as they are, even when several changes are handled in one render.
    onChangeText: (text) => setFields((before) => ({ ...before, [name]: checks[name](text, before[name]) })),
  });

  // This early return has to stay below the useState calls, since React requires the same hooks in
  // the same order on each render. Closing the form unmounts it, which drops an unsaved draft,
  // while a saved address has already reached setAddress.
  if (isAddressShown) {
    return (
      <BillingAddressForm addressCard={address} setAddressCard={setAddress} closeModal={() => showAddress(false)} />
    );
  }
  return (
    <KeyboardRoom style={styles.page}>
      <Header titleCenter="Cartão de crédito" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={styles.room}
        contentContainerStyle={styles.form}
      >
        <TextField
          {...field('number', 'Número do cartão')}
          type="credit-card"
          options={{ obfuscated: false }}
          icon="credit-card"
        />
        <View style={styles.row}>
          <View style={styles.half}>
            <TextField {...field('expiry', 'Validade')} type="datetime" options={{ format: 'MM/YY' }} />
          </View>
          <View style={styles.half}>
            <TextField
              {...field('cvv', 'CVV')}
              type="custom"
              options={{ mask: '9999' }}
              icon="question-circle"
              iconAccessibilityLabel="Onde está o CVV?"
              iconPress={() => showHelp(true)}
            />
          </View>
        </View>
        <TextField {...field('holder', 'Nome como no cartão')} autoComplete="cc-name" />
        <TextField {...field('cpf', 'CPF do titular')} type="cpf" />
        <Text bold type="h4" colorName="secondary" role="heading">
          Endereço de cobrança
        </Text>
        {address ? (
          <>
            <Touchable
              accessibilityLabel={`Mudar endereço: ${summaryOf(address)}`}
              onPress={() => showAddress(true)}
              style={styles.address}
            >
              <Text style={styles.half}>{summaryOf(address)}</Text>
              <Icon source="pen" size={20} color={greys.grey5} />
            </Touchable>
            <Separator />
          </>
        ) : (
          <Button
            small
            text="Adicionar endereço"
            buttonBackgroundColor="primaryLight"
            onPress={() => showAddress(true)}
            style={styles.add}
          />
        )}
      </ScrollView>
      <View style={styles.foot}>
        <Button disabled text="Ir para confirmação" iconRight iconSource="chevron-right" iconColor={greys.grey5} />
      </View>
      <CvvDialog visible={isHelpShown} handleContinue={() => showHelp(false)} />
    </KeyboardRoom>
  );
}

/**
 * `room` lets the scroll view fill the space between header and foot, so the button below stays in
 * view while the fields scroll. `half` serves both the paired fields and the address text, which
 * it lets take the width left by the pen icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  room: { flex: 1 },
  form: { gap: 20, padding: 16 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  address: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  add: { width: '50%' },
  foot: { padding: 16 },
});
