/*
 * Checks where the focus goes when its element is disabled, hidden or removed. Each test builds a
 * small page and advances fake timers past the pauses of the focus code, then compares the id of
 * the focused element. `keepFocus` starts anew before each test, which also clears the places it
 * remembers.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { focusNewScreen, keepFocus } from './keepFocus';

const get = (id: string) => document.getElementById(id)!;
const button = (id: string) => `<div id="${id}" role="button" tabindex="0">${id}</div>`;
/**
 * When nothing has the focus, the body is the active element, so this gives the body's id.
 */
const focused = () => document.activeElement?.id;
/** Simulates how a browser removes the focus, which the test environment doesn't. */
function lose(element: HTMLElement, step: () => void) {
  // Must come before `step`: the handler records the ancestors and the preceding buttons while the
  // element is still in place.
  element.dispatchEvent(new FocusEvent('focusout', { bubbles: true }));
  step();
  element.blur();
  // Just over the 50 ms after which the handler decides what to do.
  vi.advanceTimersByTime(60);
}

let end: () => void;
beforeEach(() => {
  vi.useFakeTimers();
  // The handler ignores a focus lost while the whole window is inactive.
  vi.spyOn(document, 'hasFocus').mockReturnValue(true);
  end = keepFocus();
});
afterEach(() => {
  end();
  document.body.innerHTML = '';
  vi.useRealTimers();
});

test('returns the focus to a button that was busy, but not after a press beside it', () => {
  document.body.innerHTML = button('save');
  const save = get('save');
  save.focus();
  // Without the attribute a `div` can't be focused, so the code checks every 50 ms until it can.
  lose(save, () => save.removeAttribute('tabindex'));
  expect(focused()).toBe('');
  save.tabIndex = 0;
  vi.advanceTimersByTime(60);
  expect(focused()).toBe('save');
  lose(save, () => {});
  vi.advanceTimersByTime(1000);
  expect(focused()).toBe('');
});

test('focuses the replacement of a pressed button, or else its neighbour', () => {
  document.body.innerHTML = `${button('back')}<ul><li id="milk">${button('buy')}</li><li id="tea">${button('tea-buy')}</li></ul>`;
  get('buy').focus();
  lose(get('buy'), () => {
    get('milk').innerHTML = button('more') + button('less');
  });
  expect(focused()).toBe('more');
  // The removed `milk` is skipped and the list around it searched: `tea-buy` is the first button
  // there that didn't come before `more`.
  lose(get('more'), () => get('milk').remove());
  expect(focused()).toBe('tea-buy');
});

test("after a dialog that removed its own trigger, focuses the trigger's neighbour", () => {
  document.body.innerHTML = `<ul><li id="card">${button('delete')}</li><li>${button('next')}</li></ul><footer>${button('end')}</footer>`;
  get('delete').focus();
  document.body.insertAdjacentHTML('beforeend', `<div id="dialog" aria-modal="true">${button('yes')}</div>`);
  // Records `delete` as the place from which the dialog was opened; once the dialog is gone, the
  // search starts from there.
  get('yes').focus();
  lose(get('yes'), () => {
    get('card').remove();
    get('dialog').remove();
  });
  expect(focused()).toBe('next');
});

test('focuses the title of a new screen, and the pressed button after going back', () => {
  document.body.innerHTML = `<div id="list"><h1 id="title">Lista</h1>${button('product')}</div><div id="detail"></div>`;
  get('product').focus();
  lose(get('product'), () => {
    get('list').style.display = 'none';
    get('detail').innerHTML = `<h1 id="name">Leite</h1>${button('back')}`;
    focusNewScreen();
  });
  expect(focused()).toBe('name');
  get('back').focus();
  lose(get('back'), () => {
    // `product` was remembered when its list was hidden, and takes precedence over the title now
    // that it is shown again.
    get('list').style.display = '';
    get('detail').innerHTML = '';
    focusNewScreen();
  });
  expect(focused()).toBe('product');
});

test('focuses the first button of a screen without a title, however late it appears', () => {
  focusNewScreen();
  vi.advanceTimersByTime(5000);
  document.body.innerHTML = button('back') + button('search');
  // An empty page uses up no tries. With buttons but no title, 20 tries of 50 ms pass, about a
  // second, before the first button is chosen.
  vi.advanceTimersByTime(2000);
  expect(focused()).toBe('back');
});

test('focuses the next screen if the previous one disappears first', () => {
  document.body.innerHTML = `<main id="screen">${button('continue')}</main>`;
  get('continue').focus();
  lose(get('continue'), () => get('screen').remove());
  vi.advanceTimersByTime(1000);
  document.body.innerHTML = button('back');
  vi.advanceTimersByTime(2000);
  expect(focused()).toBe('back');
});

test('focuses the top again if the screen replaces its focused title', () => {
  document.body.innerHTML = `${button('back')}<main id="home"><h1 id="offers">Ofertas</h1></main>`;
  focusNewScreen();
  vi.advanceTimersByTime(60);
  expect(focused()).toBe('offers');
  lose(get('offers'), () => {
    // `address` would be the neighbour, but a lost title has none: the search begins again at the
    // top of the page.
    get('home').innerHTML = button('address');
  });
  vi.advanceTimersByTime(2000);
  expect(focused()).toBe('back');
});
