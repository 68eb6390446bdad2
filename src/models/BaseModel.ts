/** Names of a model's fields and, for each, the source's key that fills it. */
export type Mapper = Readonly<Record<string, string>>;

/**
 * An object with a fixed set of fields, filled from what a back-end sent. A model gives every field a value, if only
 * `undefined as string | undefined`: a field that is merely declared doesn't exist when the model is filled. It fills
 * itself at the end of its own constructor, after `super()` and its defaults: `this.bind(source, mapper)`.
 */
export class BaseModel {
  constructor(source?: object | null, mapper?: Mapper) {
    this.bind(source, mapper);
  }

  /** Takes over the source's values of those fields that the model has, as they are, or of those that a mapper names. */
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
