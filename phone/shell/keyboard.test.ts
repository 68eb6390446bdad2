import { withPhone } from '../journey';

test("scrolls a focused field's line and error above the keyboard", () =>
  withPhone('android', async (phone) => {
    await phone.press('Entre ou cadastre-se');
    await phone.type('CPF cadastrado', '529');
    // The field ends at the bottom of the screen, at 844 points.
    const endCoordinates = { screenX: 0, screenY: 500, width: 390, height: 344 };
    phone.tell('keyboardDidShow', { duration: 0, endCoordinates });
    await vi.waitFor(() => expect(phone.commands).toContainEqual(['RCTScrollView', 'scrollTo', 0, 408, true]));
  }));
