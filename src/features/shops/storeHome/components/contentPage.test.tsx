/*
 * Renders whole pages through `ZOVOrchestrator` in a real navigator and checks what appears and
 * what a press does. `draw` sets up the store and returns the list of recorded actions, while
 * `shown` reads the visible blocks and banners back from the document. The tables cover broken
 * content, the limits of each group and every press type.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { Image } from 'react-native';
import { Provider } from 'react-redux';
import { type Action, legacy_createStore as createStore } from 'redux';

import { getCurrentRoute } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { buildStyles } from '@/theme/createStyles';
import { styleVariables } from '@/theme/styleVariables';

import type { CmsBlock, CmsPage } from '../cms/CmsPage';
import { fallbackPages } from '../cms/fallbackPages';
import { ZOVOrchestrator } from './ZOVOrchestrator';

beforeAll(() => buildStyles(styleVariables()));
// Reports every picture as 100 by 50 at once, so a group can work out its height without loading
// anything.
beforeEach(() => {
  vi.spyOn(Image, 'getSize').mockImplementation(((_: string, ok: (w: number, h: number) => void) =>
    ok(100, 50)) as typeof Image.getSize);
});
// Also undoes the spy on `open`, which would otherwise leak into later tests.
afterEach(() => void vi.restoreAllMocks());

/**
 * The name becomes the button's accessibility label, by which `shown` identifies a banner. `press`
 * adds the type, value, link or target.
 */
const banner = (name: string, press: object = {}) => ({ name, image: { buyOnline: { url: `${name}.png`, ...press } } });
/**
 * The fixed name reaches the actions as `showcaseName`, and the kind as `showcaseType`.
 */
const group = (component: string, ...data: readonly object[]): CmsBlock => ({
  groupId: component,
  name: 'Vitrine',
  component,
  attributes: { blocktype: 'banner', data },
});
/**
 * Accepts null as a block, to imitate damaged content; hence the cast.
 */
const pageOf = (...content: readonly (CmsBlock | null)[]) =>
  ({ department: 'ecom', structure: { content: [{ blocktype: 'section', content }] } }) as CmsPage;

const Nothing = () => null;

/**
 * `own` lists the kinds that the screen supplies itself; each is drawn as a paragraph with its
 * kind as text.
 */
function draw(page: CmsPage, isLoading = false, own: readonly string[] = ['actionButton', 'categoryCards']) {
  const actions: Action[] = [];
  // The reducer records each action and returns just the state that the loading selector reads. No
  // middleware is installed, so actions are noted but start no requests.
  const store = createStore((_state, action) => {
    actions.push(action);
    return { cms: { isLoading } };
  });
  const externalBlocks = Object.fromEntries(own.map((kind) => [kind, <p key={kind}>{kind}</p>]));
  const Home = () => <ZOVOrchestrator screenData={page} externalBlocks={externalBlocks} />;
  const { Navigator, Screen } = createNativeStackNavigator();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="home" component={Home} />
          <Screen name={ROOT_STACKS.WEBVIEW} component={Nothing} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Drops what redux dispatched during set-up. Emptying the array, not replacing it, matters
  // because the reducer goes on adding to this same one.
  actions.length = 0;
  return actions;
}
/**
 * Lists all paragraphs before all buttons, so the result doesn't show how the two are mixed on the
 * page.
 */
const shown = () => [
  ...Array.from(document.querySelectorAll('p'), (own) => own.textContent),
  ...screen.queryAllByRole('button').map((one) => one.getAttribute('aria-label')),
];
const names = (...all: string[]) => all.map((name) => banner(name));

// In the row with broken blocks, "hologram" is no known kind, "toString" is merely inherited by
// the settings object, and the stories have no data. The banner without a picture is filtered out,
// which leaves "categoryCards" and "b". The built-in page shows two of its four blocks because
// `draw` supplies only those two.
test.each<[string, CmsPage, string[]]>([
  ['the built-in page has the blocks of the screen, in order', fallbackPages.ecom, ['actionButton', 'categoryCards']],
  [
    'unknown and broken blocks harm no other',
    pageOf(
      group('hologram', banner('a')),
      null,
      { component: 'productsSection' },
      { component: 'stories' },
      group('toString', banner('a')),
      { component: 'categoryCards' },
      group('super-banner', { name: 'no picture' }, banner('b')),
    ),
    ['categoryCards', 'b'],
  ],
  ['only sections are drawn', { structure: { content: [{ blocktype: 'note', content: [group('stories')] }] } }, []],
  ['four stories are too few', pageOf(group('stories', ...names('a', 'b', 'c', 'd'))), []],
  ['five are enough', pageOf(group('stories', ...names('a', 'b', 'c', 'd', 'e'))), ['a', 'b', 'c', 'd', 'e']],
  [
    'three moments of five stand side by side',
    pageOf(group('vertical-moments', ...names('a', 'b', 'c', 'd', 'e'))),
    ['a', 'b', 'c'],
  ],
  ['a page without structure is empty', {}, []],
])('%s', (_, page, wanted) => {
  draw(page);
  expect(shown()).toEqual(wanted);
});

// The placeholder has neither paragraphs nor buttons, so the list is empty.
test('nothing of a page renders while it loads', () => {
  draw(fallbackPages.ecom, true);
  expect(shown()).toEqual([]);
});

/**
 * What the press handler must pass on for banner "a" in a super banner group.
 */
const showcase = { banner_click: true, bannerName: 'a', showcaseName: 'Vitrine', showcaseType: 'super-banner' };
// Each row has the press data, the shop and the full list of expected actions.
test.each<[object, string, object[]]>([
  [
    { type: 'special', value: 'natal' },
    'ecom',
    [
      {
        type: 'SPECIAL_PRODUCTS.FETCH_S3',
        payload: { category: 'natal', bannerName: 'a', analyticsShowcaseData: showcase },
      },
    ],
  ],
  [
    { type: 'special', value: 'natal' },
    'adega',
    [expect.objectContaining({ type: 'SPECIAL_PRODUCTS.FETCH_S3_ADEGA' })],
  ],
  [
    { type: 'product', value: '8071' },
    'ecom',
    [
      expect.objectContaining({
        payload: expect.objectContaining({ productId: 8071, analyticsShowcaseData: showcase }),
      }),
    ],
  ],
  [
    { type: 'category', value: 'bebidas/sucos' },
    'ecom',
    [
      expect.objectContaining({ type: 'PRODUCTS.CLEAN_PAGED_PRODUCTS_DATA' }),
      expect.objectContaining({ payload: expect.objectContaining({ categoryLink: '/bebidas/sucos' }) }),
    ],
  ],
  [
    { type: 'category', value: 'adega/tintos' },
    'adega',
    [
      expect.objectContaining({
        payload: expect.objectContaining({
          searchTerm: 'tintos',
          isSearchByCategory: true,
          analyticsShowcaseData: showcase,
        }),
      }),
    ],
  ],
])('a banner %j of the store "%s" opens what it names', (press, department, wanted) => {
  const actions = draw({ ...pageOf(group('super-banner', banner('a', press))), department });
  fireEvent.click(screen.getByRole('button'));
  // Compares the whole list, so an extra action or a wrong order fails too, such as fetching a
  // category before the old products are cleared.
  expect(actions).toEqual(wanted);
});

// The first banner has both a value and a link, and the value must win. The second has an empty
// value, so its link is used.
test('a URL opens in the app or in the browser', () => {
  // Keeps the test from opening a real window and records the address.
  const open = vi.spyOn(globalThis, 'open').mockReturnValue(null);
  draw(
    pageOf(
      group(
        'vertical-moments',
        banner('out', { value: 'https://b', link: 'https://c', target: '_blank' }),
        banner('in', { type: 'link', value: '', link: 'https://a', target: '_self' }),
      ),
    ),
  );
  for (const button of screen.getAllByRole('button')) fireEvent.click(button);
  // A single entry also proves that the "_self" banner didn't reach the browser.
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://b']);
  expect(getCurrentRoute()?.params).toMatchObject({ uri: 'https://a' });
});
