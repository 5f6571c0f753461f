import { useState } from 'react';
import { useSelector } from 'react-redux';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { authCustomerSelector } from '@/state/auth/selectors';
import { totalOverdueAmountSelector } from '@/state/customer/purchaseSelectors';
import { customerIdvRequiredSelector } from '@/state/customer/selectors';
import { useLiveChatFrom } from '@/ui/help/useLiveChatFrom';
import { LiveChatReminders } from './LiveChatReminders';

/** Opens the chat. Customers who are overdue, or have to prove their identity, are first told how to settle that. */
export function useLiveChatGate() {
  const openChatFrom = useLiveChatFrom();
  const isIdvRequired = useSelector(customerIdvRequiredSelector);
  const overdueAmount = useSelector(totalOverdueAmountSelector);
  const isInCollection = useSelector(authCustomerSelector)?.dra;
  const [reminder, setReminder] = useState<LiveChatReminders>();

  const fireLiveChat = () => openChatFrom(TrackingScreenName.HELP_CENTER_HOME);
  const handleLiveChatClick = () => {
    if (isIdvRequired) setReminder(LiveChatReminders.IDV_REQUIRED);
    else if (!overdueAmount) fireLiveChat();
    else setReminder(isInCollection ? LiveChatReminders.OVERDUE_DRA : LiveChatReminders.OVERDUE);
  };
  return { reminder, resetReminder: () => setReminder(undefined), fireLiveChat, handleLiveChatClick };
}
