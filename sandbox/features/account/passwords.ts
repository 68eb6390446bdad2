/*
 * Lets customers who forgot their password choose a new one. Two paths lead to a token: a code
 * sent by SMS and then verified, or a link sent by e-mail. The change of password accepts either
 * token and uses it up. The third path compares name and birth date and takes photos of a
 * document; it records a status on the account and issues no token. All paths find the customer
 * through withAccount.
 */
import { names } from '../../data/brands.ts';
import type { Customer } from '../../data/customers.ts';
import { refusal } from '../../registrations.ts';
import { content, type Feature, ok } from '../../routes.ts';
import { isSafePassword, textOf } from '../../rules.ts';

/** Milliseconds until another code can be requested. */
const NEXT_CODE_MS = 90_000;

/**
 * The first cell phone in the list counts; a customer may have none.
 */
const cellOf = ({ phones }: Customer) => phones.find(({ type }) => type === 'cell');
/** Shows only enough digits to recognise the number. */
const maskedPhone = (customer: Customer) => {
  const phone = cellOf(customer);
  // The prefix 11 and the number 987654321 give "(11) *****-4321". Without a cell phone the text
  // is empty.
  return phone ? `(${phone.prefix}) *****-${phone.phoneNumber.slice(-4)}` : '';
};
/**
 * Keeps the first character and the domain. The number of asterisks is fixed, so "ana" and
 * "anabela" both become "a*****".
 */
const maskedEmail = ({ email }: Customer) => email.replace(/^(.)[^@]*/, '$1*****');

/** Password reset by SMS, by e-mail, or with photos of a document. */
export const passwords: Feature = ({ accounts, brand, send, settings }) => {
  // Runs once, when the feature is created, and replaces any earlier entry of that name in the
  // shared settings.
  settings.features.identificationReview = { isActive: true };
  const app = names[brand].programme;
  // Maps each token to its customer, so the change of password can find the account without a CPF.
  const tokens = new Map<string, Customer>();
  const newToken = (customer: Customer) => {
    const token = crypto.randomUUID();
    tokens.set(token, customer);
    return token;
  };
  // A customer without a password has nothing to reset and is treated like an unknown CPF.
  const withAccount = (cpf: unknown) => {
    const customer = accounts.byCpf(cpf);
    return customer?.account.password ? customer : undefined;
  };
  const unknown = { status: 404, body: { message: 'customer.notFound', error: 'Cliente não encontrado.' } };

  return {
    'POST /api/ecommerce/:brand/customers/contact': ({ body }) => {
      const customer = withAccount(body?.cpf);
      return customer ? content({ email: maskedEmail(customer), phone: maskedPhone(customer) }) : unknown;
    },
    'POST /api/ecommerce/:brand/v2/customer/request/sms/recovery/password': ({ query }) => {
      const customer = withAccount(query.get('cpf'));
      const phone = customer && cellOf(customer);
      // Covers both an unknown customer and one without a cell phone.
      if (!phone) return unknown;
      // The code is stored under this text, and the verification below must build exactly the same
      // one. The word "password" keeps it apart from the codes for confirming a phone number
      // during registration.
      const code = accounts.newCode(`password ${customer.cpf}`);
      send({ kind: 'sms', to: phone.prefix + phone.phoneNumber, text: `${app}: seu código é ${code}`, code });
      return ok({
        timeToExpireValidationCode: NEXT_CODE_MS,
        messageToCustomer: `Enviamos um SMS para ${maskedPhone(customer)}.`,
      });
    },
    'POST /api/ecommerce/:brand/v2/customer/sms/verify-code': ({ body }) => {
      const customer = withAccount(body?.cpf);
      // The token is created only after the code has been accepted.
      return customer && accounts.useCode(`password ${customer.cpf}`, body.verificationCode)
        ? ok({ token: newToken(customer) })
        : { status: 400, body: { message: 'Código inválido.' } };
    },
    'POST /api/ecommerce/:brand/client/requestRecoveryPassword': ({ body, origin }) => {
      const customer = withAccount(body?.cpf);
      if (!customer) return unknown;
      const link = `${origin}/alterar-senha/?token=${newToken(customer)}`;
      send({ kind: 'email', to: customer.email, text: `${app}: escolha sua nova senha em ${link}`, link });
      return content(maskedEmail(customer));
    },
    'POST /api/ecommerce/:brand/client/change/password': ({ body }) => {
      const customer = tokens.get(body?.token);
      // After the link from the e-mail, the request may have no CPF.
      if (!customer || (body.cpf && body.cpf !== customer.cpf)) {
        return { status: 400, body: { message: 'token.invalid' } };
      }
      // Checked before the token is deleted, so that after a refused password the customer can try
      // again with the same token.
      if (!isSafePassword(body.password)) return { status: 422, body: { message: 'password.invalid' } };
      // A token works for one change only.
      tokens.delete(body.token);
      customer.account.password = body.password;
      return ok();
    },

    'POST /api/ecommerce/:brand/client/validate/info/method/recovery': ({ body }) => {
      const customer = withAccount(body?.cpf);
      if (!customer) return unknown;
      // Wraps a message in the list form that the answer uses for each field.
      const wrong = (message: string) => [{ code: 'validator.invalid', message }];
      const isName = textOf(body.firstName).trim().toLowerCase() === customer.firstName.toLowerCase();
      // Only the first ten characters of the stored date are compared, so a time after the date
      // does not matter.
      const isDate = body.birthDate === customer.birthDate.slice(0, 10);
      if (isName && isDate) return ok();
      // The field that matches is undefined and disappears from the JSON, leaving only the wrong
      // ones.
      return refusal({
        customer: {
          firstName: isName ? undefined : wrong('Nome não confere com o cadastro'),
          birthdate: isDate ? undefined : wrong('Data de nascimento não confere com o cadastro'),
        },
      });
    },
    'POST /api/ecommerce/:brand/client/recovery/photo/password': ({ body }) => {
      const customer = withAccount(body?.cpf);
      if (!customer) return unknown;
      // All three pictures are required; a single missing one refuses the request before the
      // status changes.
      if (!body.photoDocumentFront || !body.photoDocumentBack || !body.photoDocumentSelfie) {
        return { status: 422, body: { message: 'photo.missing' } };
      }
      // The app reads this status as motivoStatus when it validates a CPF before signing in.
      customer.account.userInfoStatus = 'RP1';
      send({ kind: 'email', to: body.email, text: `${app}: recebemos suas fotos. A análise leva até 1 hora.` });
      return ok();
    },
  };
};
