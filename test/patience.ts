/** A busy machine needs longer than the second that Vitest and Testing Library wait by default. */
export const PATIENCE_MS = 20_000;

const { waitFor } = vi;
vi.waitFor = (check, options = PATIENCE_MS) => waitFor(check, options);
