/*
 * Runs the card entry hook against the app's state and a sandboxed back-end, without drawing real
 * inputs. A probe component exposes the hook's latest result, and the test plays the part of the
 * fields by reporting focus and values itself. It follows one card from the first digits to
 * submit, then resets the form.
 */
import { act } from '@testing-library/react';

import { ZOVCreditCardValidationStatusEnum } from '@/core/enums/ZOVCreditCardValidationStatusEnum';
import { account } from '@/features/account';
import { myCards } from '@/features/checkout/myCards';
import type { CardField } from '@/features/checkout/myCards/components/cardFields';

import { payment } from '..';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { useCardEntry } from './useCardEntry';

const VISA = '4539 5787 6362 1486';
const fields: readonly CardField[] = ['number', 'expiry'];
const { VALID, INCOMPLETE } = ZOVCreditCardValidationStatusEnum;

const sandbox = useSandbox();
const app = testApp(sandbox, [account, myCards, payment]);
/**
 * Counts the requests for the kind of card.
 */
const kinds = () => sandbox.requests('/checkout/card/').length;

test('a card is identified once, completed field by field, and submitted', async () => {
  await app.signIn();
  const inputs = { focus: vi.fn(), setValues: vi.fn() };
  const onSubmit = vi.fn();
  let card!: ReturnType<typeof useCardEntry>;
  function Probe() {
    // Runs on each render, so `card` holds the callbacks of the latest state.
    card = useCardEntry({ fields, isSaved: false, isMyCardScreen: true, cardTypeRestriction: undefined, onSubmit });
    return null;
  }
  app.draw(<Probe />);
  // The probe draws no card fields, so the ref is filled by hand.
  card.entry.current = inputs;
  const type = (number: string, expiry = '') =>
    act(async () => {
      const status = { number: number === VISA ? VALID : INCOMPLETE, expiry: expiry ? VALID : INCOMPLETE };
      card.onChange({ values: { number, expiry }, status, valid: false });
    });

  await act(async () => card.onFocus('number'));
  // Five digits are one short of the six that identify a card.
  await type('4539 5');
  expect(kinds()).toBe(0);
  await type('4539 57');
  await vi.waitFor(() => expect(app.state().myCards.card.data.paymentOptionCode).toBe('CartaoVisa'));
  // The full number still starts with the requested 453957, so the count stays at one.
  await type(VISA);
  await sandbox.answered();
  expect([kinds(), card.canProceed]).toEqual([1, true]);

  card.proceed();
  expect(inputs.focus).toHaveBeenLastCalledWith('expiry');
  // The mocked `focus` moves nothing, so the test reports the new focus itself.
  await act(async () => card.onFocus('expiry'));
  await type(VISA, '08/31');
  card.proceed();
  expect(onSubmit).toHaveBeenCalledOnce();
  expect(app.state().myCards.card.attributes).toMatchObject({ number: '4539578763621486', expiry: '08/2031' });

  // After `resetEntry` the kind of the next card is requested again.
  await act(async () => card.resetEntry());
  expect(inputs.setValues).toHaveBeenCalledWith({ number: '', expiry: '', cvc: '' });
  expect(inputs.focus).toHaveBeenLastCalledWith('number');
  await type('4539 57');
  await vi.waitFor(() => expect(kinds()).toBe(2));
});
