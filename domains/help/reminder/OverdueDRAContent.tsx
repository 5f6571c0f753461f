import { settings } from '@/shared/config/settings';
import { agencyMessages as messages } from './messages';
import { ReminderText, ReminderTitle } from './reminderTexts';

const { SITE, PHONE } = settings.app.DEBT_RESOLUTION_CONTACTS;

/** For whoever's debt was handed to the agency. */
export const OverdueDRAContent = () => (
  <>
    <ReminderTitle {...messages.title} />
    <ReminderText {...messages.paragraphOne} />
    <ReminderText {...messages.paragraphTwo} values={{ site: SITE, phone: PHONE }} />
  </>
);
