/*
 * Handles the registration of customers, from the checks of single steps in the form to saving,
 * changing the password and asking for deletion. The validation endpoints only answer whether the
 * data is acceptable and store nothing. Saving is left to register for new customers and edit for
 * signed-in ones, which both come from registrations. A phone number is confirmed in two calls,
 * one that sends a code and one that uses it.
 */
import { names } from '../../data/brands.ts';
import type { Customer } from '../../data/customers.ts';
import { postalCodes } from '../../data/postalCodes.ts';
import { refusal, registrations, shown } from '../../registrations.ts';
import { type Answer, content, type Feature, ok, signedIn } from '../../routes.ts';
import { ageOf, isCpf, isSafePassword, textOf } from '../../rules.ts';

/** Milliseconds until another code can be requested. */
const NEXT_CODE_MS = 90_000;

/**
 * Called only when the request contains oldPassword. The old password is checked first, so a wrong
 * one is reported even if the new one is also unacceptable.
 */
function changePassword({ account }: Customer, sent: Record<string, unknown>): Answer {
  if (sent.oldPassword !== account.password) return { status: 400, body: { message: 'Bad password' } };
  // The confirmation must be identical, including case and spaces.
  if (!isSafePassword(sent.password) || sent.password !== sent.confirmationPassword) {
    return { status: 422, body: { message: 'password.invalid' } };
  }
  account.password = textOf(sent.password);
  return ok({ code: 200 });
}

/** Registration of customers: validation, sign-up, changes and deletion. */
export const signUp: Feature = (world) => {
  const { accounts, brand, send } = world;
  const { register, edit } = registrations(world);

  return {
    'GET /api/ecommerce/:brand/client': signedIn(({ customer }) => content(shown(customer))),
    'GET /api/ecommerce/:brand/client/addresses': signedIn(({ customer }) => content(customer.account.addresses)),
    'GET /api/ecommerce/:brand/addressByZipCode/:cep': ({ params }) => {
      // Looks up the text of the path as it is, so it must be written like the keys of
      // postalCodes.
      const found = postalCodes[params.cep!];
      return found ? content(found) : { status: 404, body: { message: 'address.cep.not.found' } };
    },

    'POST /api/ecommerce/:brand/v2/customer/validate/info/document': ({ body }) =>
      isCpf(body?.cpf) ? ok() : refusal({ cpf: 'CPF inválido' }),
    'POST /api/ecommerce/:brand/v2/customer/validate/info/email': ({ body }) => {
      const owner = accounts.byEmail(body?.email);
      // An address that is already registered is accepted if it belongs to the CPF in the same
      // request, so existing customers can keep theirs. With an unknown CPF it is refused.
      return !owner || owner === accounts.byCpf(body?.cpf) ? ok() : refusal({ email: 'E-mail já cadastrado' });
    },
    'POST /api/ecommerce/:brand/v2/customer/validate/info/personal': ({ body }) => {
      const { cpf, firstName = '', birthDate = '' } = body ?? {};
      // Undefined for a new CPF. Then only the form of the data and the age are checked; for an
      // existing customer, name and birth date must also match the registration.
      const known = accounts.byCpf(cpf);
      // An undefined age is refused below, like one outside the range: 16 and 119 are accepted, 15
      // and 120 are not.
      const age = ageOf(birthDate);
      // Every field is checked, so that the form can show all the errors at once.
      const errors = {
        cpf: isCpf(cpf) ? undefined : 'CPF inválido',
        firstName:
          !firstName.trim() || (known && firstName.trim().toLowerCase() !== known.firstName.toLowerCase())
            ? 'Nome não confere com o CPF'
            : undefined,
        birthdate:
          age === undefined || age < 16 || age >= 120 || (known && known.birthDate.slice(0, 10) !== birthDate)
            ? 'Data de nascimento não confere com o CPF'
            : undefined,
      };
      // The three keys are always present, even when their value is undefined, so the values are
      // tested and not the number of keys.
      return Object.values(errors).some(Boolean) ? refusal(errors) : ok();
    },

    'POST /api/ecommerce/:brand/v3/customer/save': ({ body }) => register(body ?? {}),
    'PUT /api/ecommerce/:brand/v3/customer/save': signedIn(({ customer, body }) => edit(customer, body ?? {})),
    'POST /api/ecommerce/:brand/client/save': ({ body }) => register(body ?? {}),
    // The older endpoint also changes the password.
    'PUT /api/ecommerce/:brand/client/save': signedIn(({ customer, body }) =>
      body?.oldPassword === undefined ? edit(customer, body ?? {}) : changePassword(customer, body),
    ),
    'DELETE /api/ecommerce/:brand/v3/customer/social': signedIn(({ customer }) => {
      accounts.unlink(customer);
      return ok();
    }),
    'DELETE /api/ecommerce/:brand/v3/customer/request-delete': signedIn(({ customer }) => {
      // The request is only confirmed by e-mail; this handler leaves the account and its session
      // unchanged.
      const text = 'Recebemos seu pedido de cancelamento. Ele será concluído em até 30 dias.';
      send({ kind: 'email', to: customer.email, text });
      return ok();
    }),

    'POST /api/ecommerce/:brand/v2/customer/request/sms/validate/register': ({ body }) => {
      const { cpf, telefone } = body ?? {};
      // Accepts 10 or 11 digits without any punctuation: "11987654321" passes and "(11)
      // 98765-4321" is refused.
      if (!/^\d{10,11}$/.test(textOf(telefone))) {
        return { status: 400, body: { messageToCustomer: 'Não foi possível enviar o SMS. Confira o número.' } };
      }
      // Stored under the CPF that was sent, because during registration there may be no customer
      // yet. The verification must send the same CPF to build the same key.
      const code = accounts.newCode(`cellphone ${cpf}`);
      send({ kind: 'sms', to: telefone, text: `${names[brand].programme}: seu código é ${code}`, code });
      return ok({ timeToExpireValidationCode: NEXT_CODE_MS, messageToCustomer: 'Enviamos um código por SMS.' });
    },
    'POST /api/ecommerce/:brand/v2/customer/sms/validate/register/verify-code': ({ body }) =>
      accounts.useCode(`cellphone ${body?.cpf}`, body?.verificationCode)
        ? ok()
        : { status: 400, body: { error: 'Código inválido. Tente novamente.' } },
  };
};
