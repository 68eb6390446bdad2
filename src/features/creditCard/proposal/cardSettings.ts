import type { LinkingService } from '@/core/device/LinkingService';
import { useAppSelector } from '@/core/state';

interface Link {
  readonly href: string;
  readonly text: string;
  readonly titleWebView: string;
}

/** The legal texts below the choice of a card. */
export interface CardFooter {
  readonly links?: readonly { readonly link?: string; readonly value: string; readonly titleWebView?: string }[];
  readonly content?: readonly {
    readonly text?: { readonly value: string; readonly hyperlink?: Link };
    readonly topics?: readonly { readonly key: string; readonly value: string }[];
  }[];
}

/** A lower fee for one variant. */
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
  /** The card company's own app. */
  readonly appVavodivo?: Parameters<typeof LinkingService.linkToStore>[0];
}

const none: CardSettings = {};

/** What the settings file says of the card. */
export const useCardSettings = () =>
  useAppSelector(({ appSettings }) => (appSettings.settings as { nur?: CardSettings } | null)?.nur ?? none);
