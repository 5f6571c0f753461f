import type { ComponentType } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { WebURLS } from '@/shared/config/webUrls';
import { openLink } from '@/shared/device/openLink';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { IDVRequiredContent } from './IDVRequiredContent';
import { LiveChatReminders } from './LiveChatReminders';
import { buttonMessages } from './messages';
import { OverdueContent } from './OverdueContent';
import { OverdueDRAContent } from './OverdueDRAContent';

interface Reminder {
  content: ComponentType;
  actionName: MessageDescriptor;
  /** Leads to where the customer can do what they are reminded of. */
  action: () => void;
  /** What analytics calls the reminder. */
  modalName: string;
}

export const reminders: Record<LiveChatReminders, Reminder> = {
  [LiveChatReminders.OVERDUE]: {
    content: OverdueContent,
    actionName: buttonMessages.payNow,
    action: () => navigate(...destinations.upcomingPurchases),
    modalName: 'overdue_modal',
  },
  [LiveChatReminders.IDV_REQUIRED]: {
    content: IDVRequiredContent,
    actionName: buttonMessages.completeVerification,
    action: () => navigate(...destinations.identityCheck),
    modalName: 'IDV_modal',
  },
  [LiveChatReminders.OVERDUE_DRA]: {
    content: OverdueDRAContent,
    actionName: buttonMessages.contactAgency,
    action: () => openLink(WebURLS.PAY_CRS),
    modalName: 'overdue_DRA_modal',
  },
};
