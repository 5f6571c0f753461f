/** The places where customers read about snoozing, by their names in analytics. */
export const SnoozeUnlockBottomSheetVariant = {
  UNLOCK_FIRST_TIME: 'unlock_firsttime_popup',
  PURCHASE_UNLOCK: 'purchase_unlock',
  VARBO_CARD_SNOOZE: 'varbo_card_snooze',
} as const;
export type SnoozeUnlockBottomSheetVariant =
  (typeof SnoozeUnlockBottomSheetVariant)[keyof typeof SnoozeUnlockBottomSheetVariant];
