import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** Counts how often the customer can go back: through each open stack, and from any tab to the first one. */
export function countBackSteps(state: State | undefined): number {
  if (!state) return 0;
  const { type, routes, index = routes.length - 1 } = state;
  const inside = countBackSteps(routes[index]?.state);
  if (type !== 'tab') return index + inside;
  return index > 0 ? inside + 1 + countBackSteps(routes[0]?.state) : inside;
}
