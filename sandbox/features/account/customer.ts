/*
 * Answers requests about a customer's favourite store, active beta features and choices for the
 * till, and estimates the state for a position. The favourite store is kept on the account, while
 * the till choices live in a map inside this feature, keyed by CPF. Saving choices merges them
 * into that map, and reading lays them over fixed defaults. The position lookup is the only
 * endpoint here that works without signing in.
 */
import { stores } from '../../data/stores.ts';
import { type Feature, ok, signedIn } from '../../routes.ts';

/** Capitals, from which the state of a position is estimated. */
const capitals: readonly (readonly [state: string, latitude: number, longitude: number])[] = [
  ['AC', -9.97, -67.81],
  ['AL', -9.67, -35.74],
  ['AM', -3.12, -60.02],
  ['AP', 0.03, -51.07],
  ['BA', -12.97, -38.5],
  ['CE', -3.72, -38.54],
  ['DF', -15.79, -47.88],
  ['ES', -20.32, -40.34],
  ['GO', -16.69, -49.26],
  ['MA', -2.53, -44.3],
  ['MG', -19.92, -43.94],
  ['MS', -20.44, -54.65],
  ['MT', -15.6, -56.1],
  ['PA', -1.46, -48.5],
  ['PB', -7.12, -34.86],
  ['PE', -8.05, -34.9],
  ['PI', -5.09, -42.8],
  ['PR', -25.43, -49.27],
  ['RJ', -22.91, -43.2],
  ['RN', -5.79, -35.21],
  ['RO', -8.76, -63.9],
  ['RR', 2.82, -60.67],
  ['RS', -30.03, -51.23],
  ['SC', -27.6, -48.55],
  ['SE', -10.91, -37.07],
  ['SP', -23.55, -46.63],
  ['TO', -10.18, -48.33],
];

/** Customer data stored separately from the registration, and the state of a position. */
export const customer: Feature = ({ accounts, settings }) => {
  const tillChoices = new Map<string, Record<string, unknown>>();
  // Returns undefined for null or an unknown number, so a customer without a favourite store still
  // gets an answer.
  const findStore = (number: number | null) => stores.find((store) => store.number === number);

  return {
    'GET /api/client/:brand/clients/customer-info': signedIn(({ customer: { account } }) =>
      ok({ favoriteStore: findStore(account.favoriteStore) }),
    ),
    'PUT /api/client/:brand/clients/favorite-store': signedIn(({ customer: { account }, body }) => {
      // The number may arrive as text. A missing one becomes NaN, which equals no store number and
      // leads to the 404.
      const store = findStore(Number(body?.storeNum));
      if (!store) return { status: 404, body: { message: 'store.notFound' } };
      account.favoriteStore = store.number;
      return ok();
    }),
    'POST /api/client/:brand/clients/access': signedIn(() => ok()),
    'GET /api/client/:brand/clients/beta-features': signedIn(() =>
      ok(
        Object.keys(settings.features).filter(
          (name) => settings.features[name]?.isActive && settings.features[name].isBeta,
        ),
      ),
    ),
    'POST /api/client/:brand/clients/answer-permission': signedIn(() => ok()),

    'GET /api/mob/checkout-ruvix/:brand/:cpf': signedIn(({ customer, params }) => {
      const owner = accounts.byCpf(params.cpf);
      // Compares the customer objects themselves, so an unknown CPF is refused in the same way as
      // that of somebody else.
      if (owner !== customer) return { status: 403, body: { message: 'customer.other' } };
      // The saved choices are spread last to override the defaults. Before the first save there is
      // nothing to spread and the defaults are returned as they are.
      return ok({
        documento: customer.cpf,
        siglaBandeira: params.brand,
        emailCliente: customer.email,
        ofereceCartaoKelmar: 0,
        recargaCelular: 2,
        doacaoTroco: 2,
        valeCompras: 0,
        clienteFidelidade: 1,
        estacionamento: 0,
        sacolaPlastica: 0,
        notaFiscalPaulista: 1,
        imprimeCupomSatNfce: 1,
        seloDigital: 0,
        dataOpcaoSeloDigital: '',
        ...tillChoices.get(customer.cpf),
      });
    }),
    'POST /api/mob/checkout-ruvix/': signedIn(({ customer, body }) => {
      // A wrong document is reported by codigoResposta 2 in a successful answer, not by an error
      // status; 1 means saved.
      if (body?.documento !== customer.cpf) return ok({ codigoResposta: 2 });
      // 99 leaves a value unchanged.
      const changed = Object.entries(body as object).filter(([, value]) => typeof value === 'number' && value !== 99);
      // Keeps the earlier choices that this request does not change. Sending doacaoTroco 1 and
      // recargaCelular 99 stores only the first, and the next read still shows recargaCelular as 2
      // if it was never changed. Text such as documento was already filtered out, so it cannot
      // replace the fields of the answer.
      tillChoices.set(customer.cpf, { ...tillChoices.get(customer.cpf), ...Object.fromEntries(changed) });
      return ok({ codigoResposta: 1 });
    }),

    'GET /api/fidelity/location/state': ({ query }) => {
      // A missing coordinate becomes 0, because Number(null) is 0.
      const [latitude, longitude] = [Number(query.get('lat')), Number(query.get('lng'))];
      // Plain distance in degrees, used only for comparing. The position -23, -46 is about 0.84
      // from SP and 2.80 from RJ, so it gives SP. Near a border the closest capital may lie in the
      // neighbouring state.
      const distanceTo = (place: (typeof capitals)[number]) => Math.hypot(place[1] - latitude, place[2] - longitude);
      const nearest = capitals.reduce((best, place) => (distanceTo(place) < distanceTo(best) ? place : best));
      return ok({ state_short: nearest[0] });
    },
  };
};
