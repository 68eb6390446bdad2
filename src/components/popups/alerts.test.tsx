/*
 * Checks a single `ZOVAlert` through its props, and `ZOVGlobalAlert` through its static `show`, as
 * callers anywhere in the app would raise it. The tests look for roles, names and captions, so
 * they hold the accessible result rather than the markup. In the second group each test gets a
 * freshly mounted host and an emptied list of answers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVAlert } from './ZOVAlert';
import { type GlobalAlert, ZOVGlobalAlert } from './ZOVGlobalAlert';

beforeAll(configureTheme);

const ignore = () => {};
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Captions in document order, so a comparison checks the sequence of the buttons too.
 */
const buttons = () => screen.queryAllByRole('button').map((button) => button.textContent);

// The title keeps its braces literally although `name` is given, while the text becomes "Loja Sé".
test('an alert is a dialog named by its title, whose text alone takes parameters', () => {
  render(
    <ZOVAlert isVisible title="Oi, {{name}}" text="Loja {{name}}" textParams={{ name: 'Sé' }} onConfirm={ignore} />,
  );
  const dialog = screen.getByRole('dialog', { name: 'Oi, {{name}}' });
  expect(dialog.textContent).toContain('Loja Sé');
  expect(screen.getByRole('heading', { name: 'Oi, {{name}}' })).toBeTruthy();
});

// A caption without `onCancel` adds no button here, unlike in the global alert tested below.
test.each([
  ['only confirms', {}, ['Sim']],
  ['does not cancel for a caption alone', { onCancelText: 'Voltar' }, ['Sim']],
  ['puts cancelling first', { onCancel: ignore, v4: true }, ['Não', 'Sim']],
])('an alert %s', (_, props, expected) => {
  render(<ZOVAlert isVisible text="Remover?" onConfirm={ignore} {...props} />);
  expect(buttons()).toEqual(expected);
});

describe('the global alert', () => {
  const raise = (alert: GlobalAlert) => act(() => ZOVGlobalAlert.show(alert));
  const answers: string[] = [];
  // Has handlers for both answers, which makes it an alert that somebody waits for.
  const question = (text: string): GlobalAlert => ({
    text,
    onConfirm: () => answers.push(`${text} sim`),
    onCancel: () => answers.push(`${text} não`),
  });
  beforeEach(() => {
    // Emptied in place, because the handlers made by `question` push to this same array.
    answers.length = 0;
    render(<ZOVGlobalAlert />);
  });

  // Three alerts are raised but one dialog shows. "Sem conexão" has no handlers and is dropped
  // once covered, whereas "Trocar?" returns after "Remover?" is answered.
  test('shows the alert raised last, and the one it covered when somebody waits for its answer', () => {
    raise(question('Trocar?'));
    raise({ text: 'Sem conexão' });
    raise(question('Remover?'));
    expect(screen.getAllByRole('dialog')).toHaveLength(1);
    expect(screen.getByText('Remover?')).toBeTruthy();
    press('Não');
    expect(screen.queryByText('Sem conexão')).toBeNull();
    expect(screen.getByText('Trocar?')).toBeTruthy();
    press('Sim');
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(answers).toEqual(['Remover? não', 'Trocar? sim']);
  });

  // The handler raises the next alert while the old one is being closed, and that closing must not
  // take the new one with it. The single button proves that the new alert shows, since the old one
  // had two.
  test.each(['Sim', 'Não'])('shows an alert that the answer "%s" raises', (answer) => {
    const next = () => ZOVGlobalAlert.show({ text: 'Pronto' });
    raise({ text: 'Remover?', onConfirm: next, onCancel: next });
    press(answer);
    expect(screen.getByText('Pronto')).toBeTruthy();
    expect(buttons()).toEqual(['Sim']);
  });

  test('closes and calls `onCancel` when the confirm handler throws', () => {
    // React passes an error from an event handler on to the window. Preventing the default keeps
    // this expected one from being reported as a failure.
    const reported = vi.fn((event: ErrorEvent) => event.preventDefault());
    window.addEventListener('error', reported);
    raise({
      ...question('Remover?'),
      onConfirm: () => {
        throw new Error('failed');
      },
    });
    press('Sim');
    window.removeEventListener('error', reported);
    expect(reported).toHaveBeenCalledTimes(1);
    expect(answers).toEqual(['Remover? não']);
    expect(screen.queryByRole('dialog')).toBeNull();
  });

  // The button exists although there is no handler behind it.
  test('only closes for a cancel caption without an action', () => {
    raise({ text: 'Remover?', onCancelText: 'Voltar' });
    press('Voltar');
    expect(screen.queryByRole('dialog')).toBeNull();
  });
});
