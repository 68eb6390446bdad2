import { BaseModel } from './BaseModel';

/** Time slot for a delivery or collection. */
export interface FreightValue {
  readonly id: string;
  /** "HH:MM", like `end`. */
  readonly ini: string;
  readonly end: string;
  readonly price: string;
  readonly barrelRegionId: string;
}

export interface ScheduledFreight {
  readonly name: string;
  readonly freightValues: readonly FreightValue[];
}

/** Time slots of a delivery option. */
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
