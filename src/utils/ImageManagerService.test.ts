/*
 * Compares picture addresses with the configured server, so the test holds for any value of
 * `URL_IMAGE`.
 */
import settings from '#settings';

import { ImageManagerService } from './ImageManagerService';

test('the address of a picture contains its size', () => {
  // The methods work detached from the class because they name it instead of using `this`.
  const { resize, resolvePath, size } = ImageManagerService;
  expect(resize('/img/p.jpg')).toBe(`${settings.URL_IMAGE}/img/p.jpg?im=Resize,width=1200`);
  expect(resize('/img/p.jpg', size.SMALL)).toMatch(/width=80$/);
  expect(resolvePath('/img/p.jpg')).toBe(`${settings.URL_IMAGE}/img/p.jpg`);
});
