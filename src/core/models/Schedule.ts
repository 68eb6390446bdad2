import { BaseModel, type Mapper } from './BaseModel';

/** "ABERTO": booked. "EM_ATENDIMENTO": called to a till. "AGUARDANDO_RESPOSTA": served, with the rating pending. */
export type ScheduleStatus = 'ABERTO' | 'EM_ATENDIMENTO' | 'AGUARDANDO_RESPOSTA';

/** Appointment at an express till. Empty without a `scheduleId`. */
export class Schedule extends BaseModel {
  clientId = undefined as string | undefined;
  clientName = undefined as string | undefined;
  /** Local date and time. */
  dtSchedule = undefined as string | undefined;
  scheduleId = undefined as number | undefined;
  storeNum = 0;
  numAttendanceCashier = 0;
  status = undefined as ScheduleStatus | undefined;
  ticket: string | number = 0;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}

/** Request for a new appointment, or with a `scheduleId` for a change. */
export class ScheduleRequest extends BaseModel {
  scheduleId = undefined as number | undefined;
  storeNum = 0;
  dtSchedule = undefined as string | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
