import type { Texts } from '../../Texts';

export const chatbot = {} satisfies Texts;
