/*
 * Checks how an inline page is framed and which addresses get no frame at all, with a message in
 * its place.
 */
import { render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVWebView } from './ZOVWebView';

configureTheme();

test('an inline page is kept from all that the app stores, and nothing but web pages is opened', () => {
  const { rerender } = render(<ZOVWebView source={{ html: '<h1>Regulamento</h1>' }} title="Regras" />);
  const frame = screen.getByTitle('Regras');
  expect(frame.getAttribute('srcdoc')).toBe('<h1>Regulamento</h1>');
  expect(frame.getAttribute('sandbox')).toContain('allow-scripts');
  // Without this permission the frame has an origin of its own, so its scripts can't read the
  // app's storage.
  expect(frame.getAttribute('sandbox')).not.toContain('allow-same-origin');

  for (const uri of ['javascript:alert(1)', 'data:text/html,x', 'file:///etc/hosts', '/web/blog', '']) {
    rerender(<ZOVWebView source={{ uri }} title="Regras" />);
    expect(screen.queryByTitle('Regras'), uri).toBeNull();
    // Is a check too, as `getByText` throws when the message is missing.
    screen.getByText('Não é possível abrir este endereço.');
  }
});
