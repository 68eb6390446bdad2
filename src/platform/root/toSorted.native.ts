// Hermes lacks `Array.prototype.toSorted`, which the app and its libraries use.
if (!('toSorted' in Array.prototype)) {
  Object.defineProperty(Array.prototype, 'toSorted', {
    value(this: readonly unknown[], compare?: (a: unknown, b: unknown) => number) {
      return [...this].sort(compare);
    },
    configurable: true,
    writable: true,
  });
}
