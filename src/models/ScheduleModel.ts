import { BaseModel } from './BaseModel';

/** Two hours or so in which goods are brought or handed over. */
export interface FreightValue {
  readonly id: string;
  /** "HH:MM", as `end`. */
  readonly ini: string;
  readonly end: string;
  readonly price: string;
  readonly barrelRegionId: string;
}

export interface ScheduledFreight {
  readonly name: string;
  readonly freightValues: readonly FreightValue[];
}

/** The slots of one way to get the goods. */
export class ScheduleModel extends BaseModel {
  /** By day, "DD/MM/YYYY". */
  freightsScheduled: Readonly<Record<string, readonly ScheduledFreight[]>> = {};
  name = '';
  type = '';
  regionName = '';
  intelipostMethodId = '';

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}
