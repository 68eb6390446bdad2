/*
 * Tests the expiry check and the address summary by calling the functions directly, then the
 * address form by operating the page against the sandbox. The form test walks through the errors
 * in the order in which `findFirstError` reports them, mending one field at a time until the
 * address is saved.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../../test/partnerVisit';
import { useSandbox } from '../../../../test/sandbox';
import { navigate } from '../../services/navigation';
import { summaryOf } from './billingAddress';
import { validateExpiry, validField } from './cardField';
import { CreditCardPage } from './CreditCardPage';

const sandbox = useSandbox();

// A card is valid through its last month, so 03/26 still passes an hour before April while 02/26
// has expired. "02/2" has only four characters and counts as unfinished, hence no error.
test.each([
  ['03/26', 'default'],
  ['04/26', 'default'],
  ['02/26', 'error'],
  ['13/27', 'error'],
  ['00/27', 'error'],
  ['02/2', 'default'],
])('on the last day of March the expiry %s has the status %s', (text, status) => {
  // The time has no zone and is read as local time, so it is the last day of March wherever the
  // test runs. Only `Date` is replaced; timers keep running.
  vi.useFakeTimers({ now: new Date('2026-03-31T23:00'), toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  expect(validateExpiry(text).status).toBe(status);
});

test('truncates summaries of more than 42 characters', () => {
  const fields = {
    numberAddress: validField('1'),
    district: validField('B'),
    city: validField('C'),
    zipCode: validField('01310-100'),
  };
  // These are 22 characters, so an address of 20 letters gives a summary of 42, and one of 21
  // letters gives 43.
  const rest = ', 1 - B, C - 01310-100'.length;
  const summary = (length: number) => summaryOf({ ...fields, address: validField('a'.repeat(length - rest)) });
  expect(summary(42)).toHaveLength(42);
  expect(summary(43)).toMatch(/^a.{39}\.\.\.$/);
});

test('saves a valid address, and shows the first error otherwise', async () => {
  const visit = await visitPartner(sandbox, '52998224725', { CreditCard: CreditCardPage });
  onTestFinished(() => visit.leave());
  act(() => navigate('CreditCard'));
  const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
  const save = () => press('Atualizar endereço');
  // Fires both events because the rules differ: the ZIP code's length is reported on blur, not on
  // change.
  const fill = (label: string, value: string) => {
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
    fireEvent.blur(screen.getByLabelText(label));
  };
  const mistakes = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent);

  await press('Adicionar endereço');
  await save();
  expect(mistakes()).toEqual(['Preencimento obrigatório']);
  // One digit short. Saving must keep the field's own message instead of replacing it with the one
  // for an empty field.
  fill('CEP', '01310-10');
  await save();
  expect(mistakes()).toEqual(['Ops! CEP incorreto']);
  // Long enough to pass the rule for the ZIP code, so the message comes from the search and not
  // from the validation.
  fill('CEP', '99999-100');
  await press('Buscar');
  await screen.findByText('CEP não encontrado.');
  fill('CEP', '01310-100');
  fill('Endereço*', 'Rua Um');
  fill('Número*', '900');
  fill('Bairro*', 'Centro');
  fill('Cidade*', 'Rio Branco');
  await save();
  expect(mistakes()).toEqual(['Selecione um Estado']);
  await press('Estado*, Selecione');
  fireEvent.click(await screen.findByRole('radio', { name: 'Acre' }));
  await save();
  // The whole line would have 44 characters. The cut after the 40th falls inside the ZIP code,
  // behind "01310".
  expect(await screen.findByText('Rua Um, 900 - Centro, Rio Branco - 01310...')).toBeTruthy();
});
