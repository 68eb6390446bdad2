/*
 * Checks that a null number reaches the form as an empty string, not as the text "null", and that
 * the postal code gets its hyphen.
 */
import type { AddressRecord } from '@/core/models/Address';

import { toFormValues } from './addressForm';

test('an address without a number has an empty number in its form', () => {
  const saved = { id: 1, name: 'Sítio', zipCode: '13730000', number: null, city: 'Campos do Jordão', state: 'SP' };
  expect(toFormValues(saved as unknown as AddressRecord)).toMatchObject({ zipCode: '13730-000', number: '' });
});
