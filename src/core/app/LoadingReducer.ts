/**
 * Keeps one loading flag under `loading` in the root state. Each `setInLoading` overwrites it
 * without counting, so a single false ends the loading, however many trues came before.
 */
export const ACTION_IN_LOADING = 'LOADING.IN_LOADING';

export const setInLoading = (isLoading: boolean) => ({ type: ACTION_IN_LOADING, payload: isLoading }) as const;

export interface LoadingState {
  readonly isLoading: boolean;
}

declare module '@/core/state' {
  interface RootState {
    loading: LoadingState;
  }
}

export const LoadingReducer = (
  state: LoadingState = { isLoading: false },
  action: ReturnType<typeof setInLoading>,
): LoadingState => (action.type === ACTION_IN_LOADING ? { isLoading: action.payload } : state);
