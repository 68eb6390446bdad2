/*
 * Builds a small two-screen navigator for the guided purchase in the discounts tab, its home and
 * its tutorial, with 'HOME' passed separately as the key that must match an entry.
 */
import { GUIDED_PURCHASE_FIDELITY_STACK } from '@/core/navigation/guidedPurchaseFidelityStack';
import {
  GuidedPurchaseFidelityScreenConnected,
  GuidedPurchaseFidelityTutorialScreenConnected,
} from '@/features/promotions/discountsTab/screens';

import { withBaseNavigator } from '../withBaseNavigator';

const { SCREEN } = GUIDED_PURCHASE_FIDELITY_STACK;

export const GuidedPurchaseFidelityNavigator = withBaseNavigator(SCREEN, 'HOME', {
  HOME: { component: GuidedPurchaseFidelityScreenConnected },
  TUTORIAL: { component: GuidedPurchaseFidelityTutorialScreenConnected },
});
