/*
 * Checks how form values become registration records through the field maps, and how a customer
 * record is cleaned up when it is read. A field may change its name on the way, as mgmCode becomes
 * invitedCode, and the confirmation e-mail follows the e-mail.
 */
import { dayjs } from '@/utils/dayjs';

import { CreateUser } from './CreateUser';
import { CreateUserAddress } from './CreateUserAddress';
import { SignUpAddressMapOut, SignUpUserMapOut } from './fieldMaps';
import { User } from './User';

test("a registration contains the form's fields and no defaults for missing ones", () => {
  const values = { firstName: 'Ana', email: 'a@x.com', confirmationEmail: 'b@x.com', mgmCode: 'AMIGO1' };
  expect(JSON.parse(String(new CreateUser(values, SignUpUserMapOut)))).toEqual({
    maritalStatus: { casado: '1', solteiro: '2', viuvo: '3' },
    firstName: 'Ana',
    email: 'a@x.com',
    confirmationEmail: 'a@x.com',
    invitedCode: 'AMIGO1',
  });
  const address = new CreateUserAddress({ locationNumber: '12', district: 'Centro' }, SignUpAddressMapOut);
  expect(address).toMatchObject({ number: '12', neighborhood: 'Centro' });
});

test("a customer's age is calculated from the birth date, and a CPF sent as number keeps its first zero", () => {
  // Counted back from today, so that the expected age stays 30 whenever the test runs.
  const birthDate = dayjs().subtract(30, 'years').toISOString();
  expect(new User({ birthDate, other: 1 })).toMatchObject({ age: 30 });
  // The age in the record is ignored.
  expect(new User({ birthDate: null, age: 5 }).age).toBe(0);
  expect(new User({ cpf: 1234567890 }).cpf).toBe('01234567890');
  expect(new User({ other: 1 })).not.toHaveProperty('other');
});
