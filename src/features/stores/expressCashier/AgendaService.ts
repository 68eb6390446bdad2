/*
 * Sends the requests of the express tills to their back-end and types the answers. Each method
 * makes one call through the inherited get, post or put, and the service keeps no state of its
 * own. Paths under `agenda` carry the origin header, while those under `stores` go without it.
 */
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { originHeader } from '@/core/http/originHeader';
import { BaseModel } from '@/core/models/BaseModel';
import { ScheduleMapOut } from '@/core/models/fieldMaps';
import type { RateCashier } from '@/core/models/RateCashier';
import type { ScheduleRequest } from '@/core/models/Schedule';
import { BRAND } from '@/environments/brand';

import type { ExpressStoreNumber, FeatureStatus } from './actions';

/**
 * An undefined id would end up in the path as the word "undefined", so call these methods only for
 * an appointment that has an id.
 */
type Id = string | number | undefined;

/** An appointment as the back-end of the express tills sends it. */
export interface RawSchedule {
  readonly schedule_id?: number;
  readonly store_num?: number;
  readonly dt_schedule?: string;
  readonly ticket?: string | number;
  readonly status?: string;
  readonly cashier_num?: number | null;
  readonly survey_message?: string | null;
}

/**
 * This answer calls the appointment's number `id`, not `schedule_id`, so it can't be used as a
 * RawSchedule without moving that field.
 */
interface CheckInAnswer extends Omit<RawSchedule, 'schedule_id'> {
  readonly id?: number;
  readonly is_rescheduled?: boolean;
  readonly is_antecipated?: boolean;
}

const vendor = { vendor: BRAND };
const fromApp = { headers: originHeader };

/** The express tills of all stores, and the customer's appointments. */
export class AgendaService extends BaseService {
  constructor() {
    super(API.EXPRESS_CHECKOUT);
  }

  fetchStores() {
    return this.get<readonly ExpressStoreNumber[] | null>('stores', vendor);
  }

  /** Returns the free hours of a day, which is given as "YYYY-MM-DD". */
  getStoreAvaiableHours(storeNumber: number, date: string) {
    return this.get<readonly string[]>(`stores/${storeNumber}/hours`, { date, ...vendor });
  }

  schedule(request: ScheduleRequest) {
    return this.post<RawSchedule>('agenda', new BaseModel(request, ScheduleMapOut), fromApp);
  }

  /**
   * Same path and field mapping as `schedule`; only the PUT makes it a change instead of a new
   * booking.
   */
  updateSchedule(request: ScheduleRequest) {
    return this.put<RawSchedule>('agenda', new BaseModel(request, ScheduleMapOut), fromApp);
  }

  fetchScheduled() {
    return this.get<readonly RawSchedule[]>('agenda/client/', vendor, fromApp);
  }

  cancel(id: Id) {
    return this.post(`agenda/${id}/cancel`, vendor, fromApp);
  }

  finish(id: Id) {
    return this.put(`agenda/${id}/finish`, vendor, fromApp);
  }

  checkIn(id: Id) {
    return this.post<CheckInAnswer>(`agenda/${id}/checkin`, vendor, fromApp);
  }

  findMyCashier(id: Id) {
    return this.post<Pick<RawSchedule, 'cashier_num'>>(`agenda/${id}/find-my-cashier`, {}, fromApp);
  }

  /**
   * The store number travels in the query and the body stays empty: id 5 in store 12 gives
   * `agenda/5/its-time?store_num=12`.
   */
  itsTime(id: Id, storeNumber: number) {
    return this.post<Pick<RawSchedule, 'cashier_num'>>(`agenda/${id}/its-time?store_num=${storeNumber}`, {}, fromApp);
  }

  rate(rating: RateCashier) {
    return this.post('agenda/evaluate', rating, fromApp);
  }

  /**
   * The brand is part of the path here, so no `vendor` parameter is sent.
   */
  fetchExpressCashierMessageRate() {
    return this.get<string | null>(`agenda/${BRAND}/retrieve/question`, null, fromApp);
  }

  fetchExpressCashierStatus() {
    return this.get<FeatureStatus>('stores/express-cashier/is-active/', vendor);
  }

  expressCashierFetchScheduleStatus() {
    return this.get<RawSchedule | undefined>('agenda/status', null, fromApp);
  }
}
