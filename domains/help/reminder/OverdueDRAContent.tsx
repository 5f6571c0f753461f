import { settings } from '@/shared/config/settings';
import { agencyMessages as messages } from './messages';
import { ReminderText, ReminderTitle } from './reminderTexts';

const { SITE, PHONE } = settings.app.DEBT_RESOLUTION_CONTACTS;

/** Tells customers how to reach the agency that now collects their debt. */
export const OverdueDRAContent = () => (
  <>
    <ReminderTitle {...messages.title} />
    <ReminderText {...messages.paragraphOne} />
    <ReminderText {...messages.paragraphTwo} values={{ site: SITE, phone: PHONE }} />
  </>
);
