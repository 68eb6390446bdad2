/*
 * Checks the texts of both ribbon families for the current brand, and that a closed notice is
 * remembered per storage key. The ribbon test walks through the exports of each module, so those
 * must all be components that render without props.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { IS_RU } from '@/environments/brand';
import { configureTheme } from '@/theme/configureTheme';

import * as horizontal from './HorizontalRibbons';
import * as vertical from './VerticalRibbons';
import { ZOVSpecialEventStripeCard } from './ZOVSpecialEventStripeCard';

configureTheme();

test.each([horizontal, vertical])("each ribbon says what the brand's customers know", (family) => {
  const texts = Object.entries(family).map(([name, Ribbon]) => {
    const { container, unmount } = render(<Ribbon />);
    const lines = Array.from(container.querySelectorAll('[dir=auto]'), (line) => line.textContent);
    unmount();
    return [name.replace('Ribbon', ''), lines.join('|')];
  });
  // The keys are the export names without "Ribbon", so an added ribbon fails the test until it is
  // listed. A "|" separates text elements, and an empty string means that the ribbon has none.
  expect(Object.fromEntries(texts)).toEqual({
    Fidelity: IS_RU ? 'Ruvix' : 'Clube Kelmar',
    Nur: IS_RU ? 'Exclusivo|Cartão Ruvena' : 'Exclusivo|Cartão Kelmar',
    Killer: 'Imperdível',
    SpecialForYou: IS_RU ? 'Meu|Desconto' : 'Red Eruvidad',
    Offer: 'Oferta',
    GoldenCard: 'Ofertas de|ouro',
    WholeSale: '',
    BlackFriday: IS_RU ? 'Black|Friday' : 'Black Friday',
  });
});

test('a notice that was closed stays closed, another one does not', async () => {
  const notice = (text: string) => <ZOVSpecialEventStripeCard text={text} stringStorage={`NOTICE.${text}`} />;
  const { rerender, unmount } = render(notice('Pontos em dobro'));
  await screen.findByText('Pontos em dobro');
  fireEvent.click(screen.getByRole('button', { name: 'Fechar' }));
  await waitFor(() => expect(screen.queryByText('Pontos em dobro')).toBeNull());

  // The same component instance gets a new key here, so the closing of the first notice must not
  // carry over to the second.
  rerender(notice('Frete grátis'));
  await screen.findByText('Frete grátis');
  unmount();
  // A fresh mount has no state left, so only storage can keep this notice closed.
  render(notice('Pontos em dobro'));
  // The card draws nothing before storage has answered, so checking at once would pass even for a
  // notice that comes back. The 20 ms give the read time to finish.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(screen.queryByText('Pontos em dobro')).toBeNull();
});
