import { ZOVChatbotAnalyticsEnum } from '@/core/enums/ZOVChatbotAnalyticsEnum';
import { brandSelect } from '@/environments/brand';

import { AnalyticsService } from '../AnalyticsService';

interface Opening {
  readonly navigateToChatbot: () => void;
}

const EVENTS = brandSelect<Record<keyof typeof ZOVChatbotAnalyticsEnum.ru, string>>(ZOVChatbotAnalyticsEnum);

/** Reports first and then opens the chat, so that the event belongs to the former screen. */
export const ChatbotAnalytics = {
  openChatbotFromLogin({ screenName, navigateToChatbot }: Opening & { readonly screenName: string }) {
    AnalyticsService.dispatchEvent(EVENTS.openChatbotFromLogin, { data: { screenName } });
    navigateToChatbot();
  },
  openChatbotFromHomeScreen({ navigateToChatbot }: Opening) {
    AnalyticsService.dispatchEvent(EVENTS.openChatbotFromHomeScreen);
    navigateToChatbot();
  },
};
