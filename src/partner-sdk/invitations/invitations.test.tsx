/*
 * Runs the invitations page against the sandbox back-end, from the banner that leads to it to the
 * list of friends, and tests the splitting of messages by itself. Each page test calls open first,
 * which sets the visit that the clean-up leaves.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { clipboard } from '@/platform/clipboard/clipboard';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { CommerceContent } from '../content/CommerceContent';
import { useContentPage } from '../content/ProductOptionsProvider';
import { navigate } from '../services/navigation';
import { MGMPage } from './MGMPage';
import { paragraphsOf } from './useInvitationTexts';

const [ANA, BRUNO] = ['52998224725', '11144477735'];
const REFERRALS = 'GET /api/orby/app/v3/orby/members/:cpf/referralsmgm';
const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;
afterEach(() => {
  vi.restoreAllMocks();
  visit.leave();
});

/**
 * Takes the place of the Explore page with nothing but its footer content, which is enough to
 * reach the invitations page by pressing a banner.
 */
function Banners() {
  const { productOptionsFooter, loading } = useContentPage('explore');
  return <CommerceContent productOptions={productOptionsFooter} isLoading={loading} contentPage="explore" />;
}

async function open(member: string) {
  visit = await visitPartner(sandbox, member, { MGM: MGMPage, Explore: Banners });
}
const pressCopy = async () => void fireEvent.click(await screen.findByRole('button', { name: 'Copiar' }));

test('opens from a banner, copies the code, and lists the friends who exchanged points', async () => {
  // The first copy is refused and the later ones succeed, so one test covers both the error
  // message and the confirmation.
  const write = vi.spyOn(clipboard, 'write').mockRejectedValueOnce(new Error('refused')).mockResolvedValue(true);
  await open(ANA);
  act(() => navigate('Explore'));
  fireEvent.click(await screen.findByRole('button', { name: /^Indique amigos/ }));

  // 500 points for each friend, whatever was credited. Friends without an exchange don't count.
  await screen.findByText('Suas indicações (2/10)');
  expect(screen.getByText('1.000 orby')).toBeTruthy();
  expect(screen.getByText(/^\+750 em \d{1,2}\/\d\d\/\d{4}$/)).toBeTruthy();
  expect(screen.queryByText('Davi Moreira')).toBeNull();
  expect(screen.getByText('Dois amigos já são 1.000 orby.')).toBeTruthy();

  await pressCopy();
  await screen.findByText(/^Não foi possível copiar/);
  expect(screen.queryByText('Copiado')).toBeNull();
  await pressCopy();
  await screen.findByText('Copiado');
  expect(write).toHaveBeenLastCalledWith('ANA10');
  // The confirmation goes away by itself. The limit of 3000 ms replaces the default of one second,
  // which could end the wait too early.
  await vi.waitFor(() => expect(screen.queryByText('Copiado')).toBeNull(), 3000);
});

test('shows the rest of the page when the friends fail to load, and loads them again', async () => {
  // Only the first request fails, so the retry button gets the sandbox's normal answer.
  sandbox.fail(REFERRALS, { status: 500, times: 1 });
  await open(BRUNO);
  act(() => navigate('MGM'));
  await screen.findByText('BRUNO10');
  fireEvent.click(await screen.findByRole('button', { name: 'Tentar novamente' }));
  await screen.findByText(/vão aparecer aqui\.$/);
  expect(screen.getByText('0 orby')).toBeTruthy();
});

// A full stop ends a sentence only before white space or the end, so "1.000" stays whole. An empty
// first part is kept and becomes ".", while later empty parts, such as the one after a trailing
// space, are dropped.
test.each([
  ['Convide. Ganhe 1.000 orby. ', ['Convide.', 'Ganhe 1.000 orby.']],
  ['. Ganhe', ['.', 'Ganhe.']],
  ['', []],
])('splits "%s" into %j', (message, paragraphs) => expect(paragraphsOf(message)).toEqual(paragraphs));
