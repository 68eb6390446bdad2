type Step = () => Promise<unknown>;

let steps: readonly Step[] = [];

/** Filled at start from the `beforeSignOut` of each area's hub. */
export function registerBeforeSignOut(given: readonly Step[]) {
  steps = given;
}

/** What areas must ask of their back-ends as long as the customer's session works. */
export const finishBeforeSignOut = () => Promise.allSettled(steps.map((step) => step()));
