/** Types of chat entries. */
export const ZOVChatbotMessageTypeEnum = {
  USER: 'USER',
  TEXT: 'TEXT',
  OPTION: 'OPTION',
  ERROR: 'ERROR',
  ACTION: 'ACTION',
} as const;
/**
 * Union of literal strings, so the compiler can narrow an entry by its type.
 */
export type ZOVChatbotMessageTypeEnum = (typeof ZOVChatbotMessageTypeEnum)[keyof typeof ZOVChatbotMessageTypeEnum];
