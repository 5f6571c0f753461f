/** What a customer is told before the chat opens. */
export const LiveChatReminders = {
  OVERDUE: 'overdue',
  IDV_REQUIRED: 'idvRequired',
  /** Overdue, and handed to the debt agency. */
  OVERDUE_DRA: 'overdueDra',
} as const;
export type LiveChatReminders = (typeof LiveChatReminders)[keyof typeof LiveChatReminders];
