/*
 * Renders the balance components and compares the complete text of the page with the expected
 * Portuguese sentences. A comparison of everything at once also proves the order of the texts and
 * the absence of others.
 */
import { render, screen } from '@testing-library/react';

import { ZOVBalanceInformation } from './ZOVBalanceInformation';
import { ZOVCardStar } from './ZOVCardStar';
import { ZOVCoinsAmount } from './ZOVCoinsAmount';
import { ZOVCoinsAmountText } from './ZOVCoinsAmountText';

/**
 * Joins the texts of all elements without spaces between them and leaves out accessibility labels,
 * which have to be checked by role.
 */
const text = () => document.body.textContent;

// The second and third rows expect the same notice, for an unknown balance and for a failed fetch
// that still has one. The last row shows that a balance alone is not enough without participation.
test.each([
  ['12.345', false, true, 'Seu saldo:12.345 orby'],
  [null, false, true, 'Ops! Saldo em AtualizaçãoPor favor retorne em alguns minutos'],
  ['12.345', true, true, 'Ops! Saldo em AtualizaçãoPor favor retorne em alguns minutos'],
  ['12.345', false, false, 'Atenção!Descubra agora se você já possui pontos orby e troque por recompensas.'],
])(
  'a balance of %s, failed: %s, in the programme: %s',
  (orbyBalance, errorFetchingOrbyBalance, userParticipate, said) => {
    render(<ZOVBalanceInformation isNewLayout {...{ orbyBalance, errorFetchingOrbyBalance, userParticipate }} />);
    expect(text()).toBe(`${said}Trocar orby`);
  },
);

// The label appears in the name of the image but not in the visible text.
test('points are formatted', () => {
  render(
    <>
      <ZOVCoinsAmount amount={1500} accessibilityLabel="my-prizes:balance-information:title" />
      {[7, 12, 0.5].map((amount) => (
        <ZOVCoinsAmountText key={amount} amount={amount} />
      ))}
    </>,
  );
  screen.getByRole('img', { name: 'Seu saldo: 1.500 orby' });
  expect(text()).toBe('1.500 orby07 orby12 orby0.5 orby');
});

// Each star has its type as test id, and 1 + 2 + 2 accounts for all 5. After the second render the
// lines about redeeming are gone, although a balance and a date are still passed.
test('the stars of a challenge are redeemed, to be redeemed, or missing', () => {
  const { rerender } = render(<ZOVCardStar coins={5} redeemCoins={1} balance={2} dateLimit="31/03" />);
  const count = (type: string) => screen.queryAllByTestId(type).length;
  expect(['STAR_CHECKED', 'STAR', 'STAR_DISABLED'].map(count)).toEqual([1, 2, 2]);
  expect(text()).toBe('Você tem 2 (duas) estrelas para resgatar!Total gasto: R$ 0Você tem até: 31/03 para resgatar!');
  rerender(<ZOVCardStar redeemed coins={1} redeemCoins={1} balance={1} totalSpent="90,00" dateLimit="31/03" />);
  expect(text()).toBe('Total gasto: R$ 90,00Parabéns!\nVocê já resgatou suas estrelas!');
});
