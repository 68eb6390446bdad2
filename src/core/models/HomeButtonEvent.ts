/*
 * Carries the data of one event button, bound from source with an optional mapper. Each field
 * starts undefined, so code that reads one must expect it to be missing.
 */
import { BaseModel, type Mapper } from './BaseModel';

/** Button on the loyalty home for a promotional event. */
export class HomeButtonEvent extends BaseModel {
  name = undefined as string | undefined;
  eventCode = undefined as string | undefined;
  type = undefined as string | undefined;
  imageButton = undefined as string | undefined;
  imageModal = undefined as string | undefined;
  landingPageUrl = undefined as string | undefined;

  constructor(source?: object | null, mapper?: Mapper) {
    super();
    this.bind(source, mapper);
  }
}
