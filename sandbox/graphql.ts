/** A field of a query. The response names it `alias`. */
interface Field {
  readonly alias: string;
  readonly name: string;
  readonly args: Readonly<Record<string, unknown>>;
  /** Requested fields of an object. */
  readonly fields: readonly Field[];
}

/** Parses the outermost fields of a query or mutation. Fragments and directives aren't supported. */
export function readQuery(query: string, variables: Readonly<Record<string, unknown>> = {}) {
  // Splits the query into tokens from its first brace on, which skips the operation's name and
  // variable declarations. Strings stay whole with their quotes, a number such as -1.5 is one
  // token, and whitespace and commas disappear. The functions below share this array and consume
  // it from the front.
  const words = query.slice(query.indexOf('{')).match(/"(?:\\.|[^"\\])*"|\$?[\w.-]+|[^\s\w,]/g) ?? [];
  const follows = (word: string) => words[0] === word;
  const take = (expected?: string) => {
    const word = words.shift();
    if (!word || (expected && word !== expected)) throw new Error(`"${expected ?? 'a name'}" is missing in the query`);
    return word;
  };
  const value = (): unknown => {
    const word = take();
    if (word.startsWith('$')) return variables[word.slice(1)];
    // Strings, numbers, booleans and null are written as in JSON; another bare word, such as an
    // enum value, is returned as text.
    if (word !== '[') return /^["\d-]|^(true|false|null)$/.test(word) ? (JSON.parse(word) as unknown) : word;
    const list: unknown[] = [];
    while (!follows(']')) list.push(value());
    take(']');
    return list;
  };
  const args = () => {
    const given: Record<string, unknown> = {};
    if (!follows('(')) return given;
    take('(');
    while (!follows(')')) {
      const name = take();
      take(':');
      given[name] = value();
    }
    take(')');
    return given;
  };
  const fields = (): Field[] => {
    const list: Field[] = [];
    if (!follows('{')) return list;
    take('{');
    while (!follows('}')) {
      const alias = take();
      const isRenamed = follows(':') && take(':');
      // For `total: price` the alias is `total` and the name `price`; a plain `price` serves as
      // both. The order of these properties matters, because each call consumes tokens: name, then
      // arguments, then nested fields.
      list.push({ alias, name: isRenamed ? take() : alias, args: args(), fields: fields() });
    }
    take('}');
    return list;
  };
  return fields();
}

/** Reduces a value to the requested fields, renamed to their aliases. */
export function select(value: unknown, { name, fields }: Pick<Field, 'name' | 'fields'>): unknown {
  if (Array.isArray(value)) return value.map((one) => select(one, { name, fields }));
  // Ends the recursion at plain values. Undefined becomes null, since JSON would otherwise drop
  // the key.
  if (!value || typeof value !== 'object') return value ?? null;
  if (fields.length === 0) throw new Error(`the query must say what it wants of "${name}"`);
  return Object.fromEntries(
    fields.map((field) => {
      // Tests for presence, so a property that exists but is undefined passes and comes out as
      // null.
      if (!(field.name in value)) throw new Error(`"${name}" has no field "${field.name}"`);
      return [field.alias, select((value as Record<string, unknown>)[field.name], field)];
    }),
  );
}
