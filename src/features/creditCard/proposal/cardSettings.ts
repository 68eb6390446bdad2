import type { LinkingService } from '@/core/device/LinkingService';
import { useAppSelector } from '@/core/state';

interface Link {
  readonly href: string;
  readonly text: string;
  readonly titleWebView: string;
}

/** Legal texts below the card selection. */
export interface CardFooter {
  readonly links?: readonly { readonly link?: string; readonly value: string; readonly titleWebView?: string }[];
  readonly content?: readonly {
    readonly text?: { readonly value: string; readonly hyperlink?: Link };
    readonly topics?: readonly { readonly key: string; readonly value: string }[];
  }[];
}

/** Reduced fee for one variant. */
export interface FeePromotion {
  readonly variant: string;
  readonly isActivated: boolean;
  /** In reais. */
  readonly monthly: number;
  readonly monthlyPromotion: number;
  readonly percent: number;
}

interface CardSettings {
  readonly footer?: CardFooter;
  readonly promotionCard?: FeePromotion;
  /** Store page of the card company's own app. */
  readonly appVavodivo?: Parameters<typeof LinkingService.linkToStore>[0];
}

const none: CardSettings = {};

/** Returns the part of the settings file about the card. */
export const useCardSettings = () =>
  useAppSelector(({ appSettings }) => (appSettings.settings as { nur?: CardSettings } | null)?.nur ?? none);
