/** What a back-end sends as null is as absent as what it leaves out: a model then keeps its own value. */
export const withoutNulls = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));
