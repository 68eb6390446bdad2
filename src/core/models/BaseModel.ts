/** Source keys by the model's field names. */
export type Mapper = Readonly<Record<string, string>>;

/**
 * Object with a fixed set of fields, filled from a response. Subclasses must initialise every field, if only with
 * `undefined as string | undefined`, because a field that is only declared doesn't exist yet when `bind` runs. They
 * call `this.bind(source, mapper)` at the end of their constructor, after `super()` and the defaults.
 */
export class BaseModel {
  constructor(source?: object | null, mapper?: Mapper) {
    this.bind(source, mapper);
  }

  /** Copies the source's values of all fields that the model has, or of those that the mapper names. */
  bind(source?: object | null, mapper?: Mapper) {
    if (!source) return this;
    if (mapper) return this.bindToMapper(source, mapper);
    const values: Record<string, unknown> = {};
    for (const [key, value] of Object.entries(source)) if (Object.hasOwn(this, key)) values[key] = value;
    return Object.assign(this, values);
  }

  bindToMapper(source: object, mapper: Mapper) {
    const values = source as Readonly<Record<string, unknown>>;
    return Object.assign(this, Object.fromEntries(Object.entries(mapper).map(([field, key]) => [field, values[key]])));
  }

  toString() {
    return JSON.stringify(this);
  }
}
