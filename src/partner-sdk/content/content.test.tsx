/*
 * Runs the content pages inside a sandboxed partner visit and checks which blocks appear and where
 * their links lead. The first two tests go through `openHome`, which shows the home page and
 * collects analytics events; the last calls `Redirect` directly against blank screens. The tests
 * read the current route from the visit, and each one ends by leaving it.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { ScrollView } from 'react-native';

import settings from '#settings';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { clearMember } from '../services/member';
import { goBack, navigate } from '../services/navigation';
import { CommerceContent } from './CommerceContent';
import { useContentPage } from './ProductOptionsProvider';
import { Redirect } from './Redirect';

const sandbox = useSandbox();
afterEach(() => clearMember());

const Blank = () => null;
/**
 * The outer call fixes the content page's name; the inner function is a component, so it may call
 * the hook.
 */
const page = (name: string) =>
  function Page() {
    const { productOptions, loading } = useContentPage(name);
    return (
      <ScrollView>
        <CommerceContent productOptions={productOptions} isLoading={loading} contentPage={name} />
      </ScrollView>
    );
  };
/**
 * Link targets need to exist as routes, but the tests look at their name and params, so a blank
 * screen will do.
 */
const others = Object.fromEntries(
  ['ProductDetail', 'Catalog', 'Search', 'Welcome', 'MyExchanges', 'MyAccount', 'WebView'].map((name) => [name, Blank]),
);

/**
 * The caller must leave the visit. Each event is kept as a `[name, params]` pair, in the order it
 * was sent.
 */
async function openHome() {
  const visit = await visitPartner(sandbox, undefined, { Home: page('home'), ...others });
  const heard: [name: string, params: unknown][] = [];
  act(() => visit.now.setAnalyticsRDFunction((name, params) => heard.push([name, params])));
  return { visit, heard };
}

test('the home renders every kind of block and opens their links', async () => {
  const { visit, heard } = await openHome();
  const key = settings.BRAND === 'ru' ? 'ruvena' : 'kelmar';
  // Waits for the content to load; the `getBy` queries below don't wait and would fail before
  // that.
  await screen.findByText('Para você trocar agora');
  expect(sandbox.requests(`content/${key}-home`)).toHaveLength(1);
  expect(screen.getByText('Cada compra vale pontos.', { exact: false })).toBeTruthy();
  expect(screen.getByText('3 orby')).toBeTruthy();

  fireEvent.click(screen.getByRole('button', { name: /Fone de ouvido sem fio/ }));
  await vi.waitFor(() =>
    expect(visit.route()).toMatchObject({ name: 'ProductDetail', params: { id: expect.any(String) } }),
  );
  expect(heard).toContainEqual(['interaction', expect.objectContaining({ screenName: '/orby/home', index: 0 })]);

  // Back to the home page, where the next block's button is.
  act(() => goBack());
  fireEvent.click(screen.getByRole('button', { name: /^Ver zure prêmios/ }));
  await vi.waitFor(() =>
    expect(visit.route()).toMatchObject({ name: 'Catalog', params: { contentEventAction: 'clique:botao:home' } }),
  );
  act(() => goBack());
  // More than one button may match, and `getByRole` would throw then, so the first is taken.
  fireEvent.click(screen.getAllByRole('button', { name: /^Tecnologia por orby/ })[0]!);
  await vi.waitFor(() =>
    expect(visit.route()).toMatchObject({
      name: 'Search',
      params: { rootCategory: 'Eletrônicos', titlePage: 'Eletrônicos' },
    }),
  );
  visit.leave();
});

test('incomplete and unknown blocks are skipped', async () => {
  const { pages } = sandbox.world.orby;
  // The last block alone is complete; the others lack slides, a known name, settings or a price.
  // The defaults are spread first, so a block's own values win and `_OrbySimpleBanner` gets an
  // empty configuration.
  const components = [
    { name: '_OrbyBannerCarousel', configuration: { slides: [] } },
    { name: '_OrbyBannerCarousel', configuration: { slides: null } },
    { name: '_OrbySomethingNew', configuration: {} },
    { name: '_OrbySimpleBanner' },
    { name: '_OrbyManualProductRecommendation', configuration: { products: [{ id: '1', displayName: 'Sem preço' }] } },
    { name: '_OrbyWebContent', configuration: { webContent: 'Até logo' } },
  ].map((block) => ({ repositoryId: '', configuration: {}, ...block }));
  // Replaces the home page of both brands, so the test doesn't depend on the one in the settings.
  // It must come before `openHome`, which loads the page.
  for (const id of ['ruvena-home', 'kelmar-home']) pages[id] = { displayName: '', regions: [{ components }] };
  const { visit } = await openHome();
  // Once the last block's text is there the page has rendered, so the missing product below isn't
  // just late.
  await screen.findByText('Até logo');
  expect(screen.queryByText('Sem preço')).toBeNull();
  visit.leave();
});

test('links open known routes and web addresses only', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  // Restores `window.open` even when an expectation fails.
  onTestFinished(() => open.mockRestore());
  const visit = await visitPartner(sandbox, undefined, others);
  // Starts from Home for each link, so a refused link shows up as a route that is still Home.
  const follow = (link: unknown, isLogged = true, contentPage?: string) => {
    act(() => navigate('Home'));
    act(() => Redirect.to(link, { title: 'Título', isLogged, contentPage }));
    const { name, params } = visit.route()!;
    return [name, params];
  };
  const titlePage = 'Título';
  // The part after the first "::" becomes the id; the second, "456", doesn't reach the params.
  expect(follow('ProductDetail::123::456')).toEqual(['ProductDetail', { id: '123', titlePage }]);
  expect(follow('MyAccount')).toEqual(['MyAccount', { titlePage }]);
  expect(follow('MyAccount', false)).toEqual(['Welcome', undefined]);
  // Links can't name a voucher.
  expect(follow('VoucherDetail')).toEqual(['MyExchanges', { titlePage }]);
  expect(follow('SearchExpression::café')).toEqual(['Search', { searchTerm: 'café', setDidSearch: true }]);
  expect(follow('WebView::https://example.com/a')).toEqual(['WebView', { uri: 'https://example.com/a', titlePage }]);

  // From the "not-found-explore" page a link takes the place of the current screen: going back
  // from Search skips Catalog and lands on Home.
  act(() => navigate('Home'));
  act(() => navigate('Catalog'));
  act(() => Redirect.to('Search::casa', { isLogged: true, contentPage: 'not-found-explore' }));
  act(() => goBack());
  expect(visit.route()?.name).toBe('Home');

  // In turn: no id, an unknown route, no link at all, a scheme other than the web's, and a blank
  // address.
  for (const link of ['ProductDetail::', 'Nowhere::1', undefined, 'WebView::javascript:alert(1)', 'Link:: ']) {
    expect([link, Redirect.isValidRoute(link), follow(link)[0]]).toEqual([link, false, 'Home']);
  }
  // The script address must not reach `window.open`; the web address must, even for a logged-out
  // member.
  follow('Link::javascript:alert(1)');
  follow('Link::https://example.com/b', false);
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://example.com/b']);
  visit.leave();
});
