/*
 * Simulates booking a time at an express till, from choosing a store and hour to rating the
 * service. Bookings live in one in-memory array that is also exposed on the world, next to two
 * settings that a control route can change while the server runs. Handlers for a single booking go
 * through ofCustomer, which finds it by id and owner before the handler checks its status. Times
 * are local strings of fixed width, so comparing them as text follows the order of time.
 */
import { stores } from '../../data/stores.ts';
import { type Answer, type Call, type Feature, ok, signedIn } from '../../routes.ts';

/**
 * A booking starts as ABERTO, and its-time moves it to EM_ATENDIMENTO. Finishing leads to
 * AGUARDANDO_RESPOSTA if a survey question is set, otherwise straight to FINALIZADO; evaluate
 * closes the survey. CANCELADO can be reached from the first two states only.
 */
type Status = 'ABERTO' | 'EM_ATENDIMENTO' | 'AGUARDANDO_RESPOSTA' | 'FINALIZADO' | 'CANCELADO';

interface Appointment {
  readonly id: number;
  /**
   * Owner of the booking; ofCustomer and the status route compare it with the signed-in customer.
   */
  readonly cpf: string;
  readonly storeNum: number;
  /** Local time, "YYYY-MM-DDTHH:mm". */
  at: string;
  readonly ticket: string;
  status: Status;
  /**
   * Null until its-time assigns the till.
   */
  cashier: number | null;
  /** 0 when the customer declined to rate. */
  rating?: number;
}

declare module '../../routes.ts' {
  interface World {
    expressCashier: {
      /** While false, no customer is called to a till, however late it is. */
      hasFreeTill: boolean;
      /** Survey question after the service; null for no survey. */
      question: string | null;
      /** Oldest first. */
      readonly appointments: Appointment[];
    };
  }
}

const TILL = 4;
const MINUTE_MS = 60_000;
const QUARTER_MS = 15 * MINUTE_MS;

const toTwoDigits = (value: number) => String(value).padStart(2, '0');
const dayOf = (date: Date) =>
  `${date.getFullYear()}-${toTwoDigits(date.getMonth() + 1)}-${toTwoDigits(date.getDate())}`;
/**
 * Zero padding matters here: "2025-03-09T08:05" sorts before "2025-03-09T14:30" as text, and the
 * checks below rely on that.
 */
const timeOf = (date: Date) => `${dayOf(date)}T${toTwoDigits(date.getHours())}:${toTwoDigits(date.getMinutes())}`;

/**
 * Rounds up to a full minute that is still ahead: 10:07:30 gives 10:08, and exactly 10:07:00 gives
 * 10:08 too.
 */
const nextMinute = () => new Date((Math.floor(Date.now() / MINUTE_MS) + 1) * MINUTE_MS);

/** Returns the next minute, and every quarter of an hour from then until midnight. */
function timesOfToday() {
  const today = dayOf(new Date());
  const first = nextMinute();
  const times = [timeOf(first)];
  // Starts at the quarter strictly after the first time, so no time appears twice: 10:08 is
  // followed by 10:15, and 10:15 by 10:30.
  for (let at = (Math.floor(+first / QUARTER_MS) + 1) * QUARTER_MS; dayOf(new Date(at)) === today; at += QUARTER_MS) {
    times.push(timeOf(new Date(at)));
  }
  // In the last minute of the day the first time is already tomorrow's midnight; this filter then
  // leaves an empty list.
  return times.filter((time) => time.startsWith(today));
}

const refusal = (status: number, message: string): Answer => ({ status, body: { message } });
const closed = refusal(409, 'agenda.closed');
/**
 * Only these two states occupy a time. Finishing or cancelling a booking therefore frees its time
 * for others without removing the entry.
 */
const isOpen = ({ status }: Appointment) => status === 'ABERTO' || status === 'EM_ATENDIMENTO';

/** Tills that can be booked for a fixed time. */
export const expressCashier: Feature = (world) => {
  const appointments: Appointment[] = [];
  world.expressCashier = { hasFreeTill: true, question: 'Como foi o seu atendimento no caixa?', appointments };

  const isFree = (storeNum: number, at: string) =>
    !appointments.some((one) => one.storeNum === storeNum && one.at === at && isOpen(one));
  const freeTimes = (storeNum: number) => timesOfToday().filter((at) => isFree(storeNum, at));
  // Checks a requested time again when booking, since another customer may have taken it after the
  // hours were listed. The store number is compared strictly, so the string "101" does not match
  // the number 101.
  const isOffered = (storeNum: unknown, at: unknown) =>
    stores.some(({ number, caixa_express }) => caixa_express && number === storeNum) &&
    typeof at === 'string' &&
    at > timeOf(new Date()) &&
    isFree(Number(storeNum), at);

  /** Handles a request about one of the customer's own appointments. */
  const ofCustomer = (answer: (appointment: Appointment, call: Call) => Answer) =>
    signedIn((call) => {
      // The id comes from the path, or from schedule_id in the body for routes without one. A
      // missing id becomes NaN, which equals nothing and ends in the 404.
      const id = Number(call.params.id ?? call.body?.schedule_id);
      // Another customer's booking gives the same 404 as an id that doesn't exist.
      const found = appointments.find((one) => one.id === id && one.cpf === call.customer.cpf);
      return found ? answer(found, call) : refusal(404, 'agenda.notFound');
    });
  const ofBrand = (vendor: unknown, answer: () => Answer) =>
    vendor === world.brand ? answer() : refusal(400, 'vendor.unknown');

  return {
    'POST /__expressCashier': ({ body }) => {
      // Omitted fields keep their current value. Defaults replace undefined but not null, so
      // sending null as the question does switch the survey off.
      const { hasFreeTill = world.expressCashier.hasFreeTill, question = world.expressCashier.question } = body ?? {};
      return ok(Object.assign(world.expressCashier, { hasFreeTill, question }));
    },

    'GET /api/express-checkout/stores': signedIn(({ query }) =>
      ofBrand(query.get('vendor'), () =>
        ok(stores.filter((store) => store.caixa_express).map(({ number }) => ({ store_num: number }))),
      ),
    ),
    'GET /api/express-checkout/stores/:number/hours': signedIn(({ params, query }) =>
      ofBrand(query.get('vendor'), () =>
        ok(
          freeTimes(Number(params.number))
            .filter((at) => at.startsWith(query.get('date') ?? '-'))
            .map((at) => at.slice(-5)),
        ),
      ),
    ),
    'GET /api/express-checkout/stores/express-cashier/is-active': signedIn(() => ok({ active: true })),

    'POST /api/express-checkout/agenda': signedIn(({ body, customer }) => {
      const { dt_schedule: at, store_num: storeNum } = body ?? {};
      if (!isOffered(storeNum, at)) return refusal(409, 'agenda.taken');
      // Ids and tickets count from the list's length: the first booking is 9001 with ticket A042,
      // the second 9002 with A043. They stay unique because entries are never removed from the
      // list.
      const id = 9001 + appointments.length;
      const ticket = `A${String(42 + appointments.length).padStart(3, '0')}`;
      appointments.push({ id, cpf: customer.cpf, storeNum, at, ticket, status: 'ABERTO', cashier: null });
      return ok({ schedule_id: id, ticket });
    }),
    // A changed appointment keeps its ticket number.
    'PUT /api/express-checkout/agenda': ofCustomer((appointment, { body }) => {
      if (appointment.status !== 'ABERTO') return closed;
      // Rescheduling changes the time only; moving to another store is refused.
      if (body.store_num !== appointment.storeNum) return refusal(422, 'agenda.otherStore');
      if (!isOffered(appointment.storeNum, body.dt_schedule)) return refusal(409, 'agenda.taken');
      appointment.at = body.dt_schedule;
      return ok({ schedule_id: appointment.id, ticket: appointment.ticket });
    }),

    'GET /api/express-checkout/agenda/status': signedIn(({ customer }) => {
      const today = dayOf(new Date());
      // Takes the latest booking made among today's. One that waits for its rating still counts,
      // so the survey can follow the service.
      const found = appointments.findLast(
        ({ cpf, at, status }) =>
          cpf === customer.cpf && at.startsWith(today) && status !== 'FINALIZADO' && status !== 'CANCELADO',
      );
      if (!found) return refusal(404, 'agenda.none');
      return ok({
        schedule_id: found.id,
        store_num: found.storeNum,
        dt_schedule: found.at,
        ticket: found.ticket,
        status: found.status,
        cashier_num: found.cashier,
        survey_message: world.expressCashier.question,
      });
    }),
    'GET /api/express-checkout/agenda/:vendor/retrieve/question': signedIn(() => ok(world.expressCashier.question)),

    'POST /api/express-checkout/agenda/:id/checkin': ofCustomer((appointment) => {
      if (appointment.status !== 'ABERTO') return closed;
      const now = timeOf(new Date());
      // With a free till, an early check-in pulls the booking forward: one for 14:30 checked in at
      // 14:10 becomes 14:10, so its-time can call the customer at once. Without a free till the
      // time stays.
      const isEarlier = world.expressCashier.hasFreeTill && now < appointment.at;
      if (isEarlier) appointment.at = now;
      // Read after the change above, so the answer carries the new time.
      const { id, storeNum, at, ticket } = appointment;
      return ok({
        id,
        store_num: storeNum,
        dt_schedule: at,
        ticket,
        is_rescheduled: false,
        is_antecipated: isEarlier,
      });
    }),
    'POST /api/express-checkout/agenda/:id/its-time': ofCustomer((appointment, { query }) => {
      if (!isOpen(appointment)) return closed;
      if (Number(query.get('store_num')) !== appointment.storeNum) return refusal(422, 'agenda.otherStore');
      // Until a till is free and the time has come, the booking stays as it is and the answer's
      // cashier_num is null. Asking again after the call returns the same till.
      if (world.expressCashier.hasFreeTill && appointment.at <= timeOf(new Date())) {
        Object.assign(appointment, { status: 'EM_ATENDIMENTO', cashier: TILL });
      }
      return ok({ cashier_num: appointment.cashier });
    }),
    'POST /api/express-checkout/agenda/:id/cancel': ofCustomer((appointment) => {
      if (!isOpen(appointment)) return closed;
      appointment.status = 'CANCELADO';
      return ok();
    }),
    'PUT /api/express-checkout/agenda/:id/finish': ofCustomer((appointment) => {
      if (!isOpen(appointment)) return closed;
      // The question is read at this moment, so changing it during the service decides whether a
      // rating is still awaited.
      appointment.status = world.expressCashier.question ? 'AGUARDANDO_RESPOSTA' : 'FINALIZADO';
      return ok();
    }),
    'POST /api/express-checkout/agenda/evaluate': ofCustomer((appointment, { body }) => {
      if (appointment.status !== 'AGUARDANDO_RESPOSTA') return closed;
      Object.assign(appointment, { status: 'FINALIZADO', rating: body.evaluate });
      return ok();
    }),
  };
};
