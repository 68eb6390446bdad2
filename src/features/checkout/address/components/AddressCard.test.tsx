/*
 * Renders a card for an address without street, neighborhood or addressee and checks that the
 * spoken label skips them and that no "undefined" or "null" is shown.
 */
import { render, screen } from '@testing-library/react';

import type { AddressRecord } from '@/core/models/Address';

import { AddressCard } from './AddressCard';

test('an address shows only its known fields', () => {
  const known = { id: 1, name: 'Sítio', zipCode: '01310100', number: '870', city: 'São Paulo', state: 'SP' };
  render(<AddressCard address={known as AddressRecord} color="$ecommercePrimaryColor" onSelect={() => {}} />);
  screen.getByRole('radio', { name: 'Sítio, 870, São Paulo/SP' });
  expect(screen.queryByText(/undefined|null/)).toBeNull();
});
