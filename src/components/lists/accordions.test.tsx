/*
 * Tests how accordion sections open and close when their headers are pressed, as seen through
 * roles, `aria-expanded` and the computed `display`. In the first test the parent holds the index
 * of the open section; in the second the accordion keeps that state itself.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVText } from '../text/ZOVText';
import { ZOVAccordion } from './ZOVAccordion';
import { ZOVAccordionItem } from './ZOVAccordionItem';
import { ZOVAccordionItemBody } from './ZOVAccordionItemBody';
import { ZOVAccordionItemHeader } from './ZOVAccordionItemHeader';
import { ZOVAnimatedAccordion } from './ZOVAnimatedAccordion';

configureTheme();

/**
 * The async `act` lets updates caused by the press finish before the next check.
 */
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })));

/**
 * A closed body stays in the document, so finding its text proves nothing; the `display` of the
 * text's direct parent decides.
 */
const isShown = (text: string) => getComputedStyle(screen.getByText(text).parentElement!).display !== 'none';

test('a header passes on its props, and announces whether its section is open', async () => {
  const onPress = vi.fn();
  function Faq() {
    const [open, setOpen] = useState(0);
    // Takes the new index from what the header passes on, not from the closure, so the section can
    // only change if the header hands over its `index`.
    const toggle = (others: { index: number }) => {
      onPress(others);
      setOpen(others.index);
    };
    return (
      <ZOVAccordion>
        {['Pontos', 'Entrega'].map((name, index) => (
          <ZOVAccordionItem key={name}>
            <ZOVAccordionItemHeader onPress={toggle} index={index} accessibilityLabel={name} />
            <ZOVAccordionItemBody collapsed={open !== index} animationDuration={20}>
              <ZOVText textKey={`Sobre ${name}`} />
            </ZOVAccordionItemBody>
          </ZOVAccordionItem>
        ))}
      </ZOVAccordion>
    );
  }
  render(<Faq />);
  const open = () =>
    screen.getAllByRole('button', { expanded: true }).map((header) => header.getAttribute('aria-label'));
  expect([open(), isShown('Sobre Pontos'), isShown('Sobre Entrega')]).toEqual([['Pontos'], true, false]);

  await press('Entrega');
  // The argument holds `index` but neither the label nor the press event.
  expect(onPress).toHaveBeenCalledExactlyOnceWith({ index: 1 });
  expect([open(), isShown('Sobre Entrega')]).toEqual([['Entrega'], true]);
  // Closing is animated, so the old body may vanish a little after its header already reads as
  // closed.
  await waitFor(() => expect(isShown('Sobre Pontos')).toBe(false));
});

test('a section on its own is open at first', async () => {
  render(
    <ZOVAnimatedAccordion header={<ZOVText textKey="Ingredientes" />}>
      <ZOVText textKey="Farinha" />
    </ZOVAnimatedAccordion>,
  );
  const isOpen = () => screen.getByRole('button', { name: 'Ingredientes' }).getAttribute('aria-expanded');
  // No prop asks for the open state here, so this checks the default.
  expect(isOpen()).toBe('true');
  await press('Ingredientes');
  expect(isOpen()).toBe('false');
  await waitFor(() => expect(isShown('Farinha')).toBe(false));
});
