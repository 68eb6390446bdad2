/*
 * Runs the greeting, the embedded tour and the real home together, to check when a member sees the
 * tour and when it stays away. The home sends members to `MeetOrby` until the flag is in the
 * storage, so the tests go by the current route and by the stored keys.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect } from 'react';

// Provides the browser's back button.
import '@/platform/backButton/backButton';

import { visitPartner } from '../../../../test/partnerVisit';
import { useSandbox } from '../../../../test/sandbox';
import { HomePage } from '../../home/HomePage';
import { useParams } from '../../providers/ParamsProvider';
import { clearMember } from '../../services/member';
import { navigate } from '../../services/navigation';
import { partnerStorage, tourKey, tourKeyEmbedded } from '../../services/partnerStorage';
import { HomeTourEmbeddedPage } from './HomeTourEmbeddedPage';
import { MeetOrbyPage } from './MeetOrbyPage';

const sandbox = useSandbox();
// The flag outlives a test, and the next one would then start on the home without a greeting.
afterEach(async () => {
  await clearMember();
  await partnerStorage.remove(tourKeyEmbedded);
});

/**
 * Waits for the text, so a press may directly follow a change of page.
 */
const press = async (name: string) => fireEvent.click(await screen.findByText(name));

test('shows the tour to new members until they finish it', async () => {
  const visit = await visitPartner(sandbox, undefined, {
    Home: HomePage,
    MeetOrby: MeetOrbyPage,
    HomeTourEmbedded: HomeTourEmbeddedPage,
    // Only the route's name matters, so an empty page will do.
    JoinOrby: () => null,
  });
  await press('Conhecer novidades');
  // In the order of the page's stops; the fourth press ends the tour.
  for (const text of [/tocando no seu nome/, /^Seu saldo é a soma/, /^Encontre uma infinidade/, /^Todas as trocas/]) {
    await screen.findByText(text);
    await press('Próximo');
  }
  screen.getByText('Tutorial concluído');
  // Leaving before the end doesn't count as seen.
  act(() => navigate('Home'));
  await vi.waitFor(() => expect(visit.route()?.name).toBe('MeetOrby'));

  await press('Conhecer novidades');
  await press('Sair do Tutorial');
  await press('Como ganhar pontos');
  await vi.waitFor(() => expect(visit.route()?.name).toBe('JoinOrby'));
  // Only the embedded key is set, as each kind of app keeps its own.
  expect([await partnerStorage.get(tourKeyEmbedded), await partnerStorage.get(tourKey)]).toEqual(['true', null]);
  act(() => navigate('Home'));
  // Waiting for the balance makes sure that the home has loaded before the route is checked again.
  await screen.findByText('12.345 orby');
  expect(visit.route()?.name).toBe('Home');
});

test('leaves the programme with the back button instead of returning to the home', async () => {
  const leave = vi.fn();
  function MeetOrby() {
    const { setOnGoBack } = useParams();
    // Set in an effect, because it changes the state of a provider, which must not happen while
    // rendering.
    useEffect(() => setOnGoBack(leave), [setOnGoBack]);
    return <MeetOrbyPage />;
  }
  const visit = await visitPartner(sandbox, undefined, { Home: HomePage, MeetOrby });
  await screen.findByText('Pular');
  // Lets pending effects and promises finish, so that the page listens with `leave` before the
  // browser goes back.
  await act(async () => {});
  history.back();
  await vi.waitFor(() => expect(leave).toHaveBeenCalledOnce());
  // The handler replaces the navigation, so the route stays.
  expect(visit.route()?.name).toBe('MeetOrby');
  visit.leave();
});

test('never returns after it was skipped', async () => {
  const visit = await visitPartner(sandbox, undefined, { Home: HomePage, MeetOrby: MeetOrbyPage });
  await press('Pular');
  // The route changes only after the flag has been stored, hence the wait.
  await vi.waitFor(() => expect(visit.route()?.name).toBe('Home'));
  await screen.findByText('12.345 orby');
});
