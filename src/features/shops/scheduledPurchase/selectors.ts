import type { RootState } from '@/core/state';

export const selectSubscription = (state: RootState) => state.createForm.subscription;
export const selectCurrentStep = (state: RootState) => state.createForm.currentStep;
export const selectIsCreating = (state: RootState) => state.createForm.isLoading;
export const selectProductSearch = (state: RootState) => state.scheduledPurchaseSearch;
