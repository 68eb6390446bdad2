type Step = () => Promise<unknown>;

let steps: readonly Step[] = [];

/** Sets the `beforeSignOut` functions of all hubs. */
export function registerBeforeSignOut(given: readonly Step[]) {
  steps = given;
}

/** Runs the requests that need the customer's session, before the sign-out ends it. */
export const runBeforeSignOut = () => Promise.allSettled(steps.map((step) => step()));
