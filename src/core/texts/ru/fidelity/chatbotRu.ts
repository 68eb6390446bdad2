import type { Texts } from '../../Texts';

export const chatbotRu: Texts = {};
