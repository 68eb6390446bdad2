/*
 * Checks the card selection as a customer meets it: what is preselected, which networks and fees
 * appear, and what is handed to onContinue. Each test starts with open(), which fills the store
 * and draws the section, and the other helpers then act on the drawn document. Expected values
 * branch by brand, because income, points texts and the range of variants differ.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import * as openPage from '@/core/navigation/openPage';
import { IS_KE, IS_RU } from '@/environments/brand';
import { account } from '@/features/account';

import { creditCard } from '../..';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { fetchCardsInfoSuccess, fetchJourneySuccess } from '../../offer/actions';
import type { NurCardInfo } from '../../offer/CardOffer';
import { SelectCardSection } from './SelectCardSection';

const app = testApp(useSandbox(), [account, creditCard]);

/**
 * The monthly amount is derived, so an annuity of 120 yields the 10,00 that the Gold test looks
 * for.
 */
const card = (variant: string, creditBrand: string, annuity: number) => ({
  variant,
  creditBrand,
  annuity,
  productName: '',
  monthlyAnnuity: annuity / 12,
});
/**
 * Internacional is last in Visa's list, so its preselection can't result from the order of the
 * offer. Mastercard offers it alone, which makes the networks change with the variant.
 */
const brands = { Visa: ['Gold', 'Platinum', 'Internacional'], Mastercard: ['Internacional'] };

/**
 * The default cards cover the three fee cases: 120 is shown as a price, 0 shows nothing and 0.01
 * is free.
 */
function open(
  cards: readonly NurCardInfo[] = [
    card('Gold', 'Visa', 120),
    card('Platinum', 'Visa', 0),
    card('Internacional', 'Visa', 0.01),
  ],
) {
  // Returned to the test, so that it can inspect the choice passed on.
  const onContinue = vi.fn();
  app.dispatch(fetchCardsInfoSuccess(cards));
  app.dispatch(
    fetchJourneySuccess({ isPreApproved: true, isFirstPurchase: false, offeredVariants: brands.Visa, brands }),
  );
  app.draw(<SelectCardSection onContinue={onContinue} />);
  return onContinue;
}
/**
 * The async act lets updates caused by the click finish before the test goes on.
 */
const press = (name: string | RegExp, role = 'button') =>
  act(async () => fireEvent.click(screen.getByRole(role, { name })));
const networks = () => screen.getAllByRole('radio').map((choice) => choice.getAttribute('aria-label'));
/**
 * Searches the text of the whole page, since one sentence can be spread over several styled runs.
 */
const has = (text: string) => document.body.textContent.includes(text);

// The store has no details for Mastercard, so the first income expected is the one from the app's
// own table. Pressing the Gold chip then drops Mastercard, which doesn't offer Gold.
test('the simplest card is preselected, and each variant shows only its networks', async () => {
  const onContinue = open();
  expect(screen.getByRole('heading', { name: /^Vezi/ }).textContent).toBe('Vezi Visa Internacional');
  expect(has('Grátis')).toBe(true);
  await press('Mastercard', 'radio');
  await press('Solicitar cartão');
  expect(onContinue).toHaveBeenLastCalledWith({
    brand: 'Mastercard',
    cardName: 'Internacional',
    minIncome: IS_KE ? '800,00' : '1.000,00',
  });

  await press('Gold');
  expect(networks()).toEqual(['Visa']);
  expect(has('12x R$ 10,00 ou R$ 120,00')).toBe(true);
  expect(has(IS_KE ? 'R$100 em compras = 3 pontos' : '0,70 pontos')).toBe(true);
  await press('Solicitar cartão');
  expect(onContinue).toHaveBeenLastCalledWith({ brand: 'Visa', cardName: 'Gold', minIncome: '2.500,00' });
  // One brand has no such card.
  expect(screen.queryAllByRole('button', { name: 'Platinum' })).toHaveLength(IS_KE ? 0 : 1);
});

// Internacional has no points programme in the app's own table, so the points text can only appear
// because of `hasScore` in the back-end's data.
test("the back-end's minimum income and points programme replace the app's own", async () => {
  const onContinue = open([{ ...card('Internacional', 'Visa', 0.01), minimuIncomeValue: '1.234,00', hasScore: true }]);
  expect([has('1.234,00'), has(IS_KE ? 'R$100 em compras = 3 pontos' : '0,70 pontos')]).toEqual([true, true]);
  await press('Solicitar cartão');
  expect(onContinue).toHaveBeenCalledWith(expect.objectContaining({ minIncome: '1.234,00' }));
});

// Only this brand draws BaseInfoRu, which contains the link. The spy replaces the navigation, so
// no page is really opened.
test.runIf(IS_RU)("the network's page opens for cards that have one", async () => {
  const page = vi.spyOn(openPage, 'pushToWebView').mockReturnValue();
  open();
  await press('Platinum');
  expect(has('0,88 pontos')).toBe(true);
  await press('Benefícios Visa', 'link');
  expect(page).toHaveBeenCalledWith(expect.stringMatching(/\/benefits\/N_C_BR$/), 'Benefícios Visa');
});
