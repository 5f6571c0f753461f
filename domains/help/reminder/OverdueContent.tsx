import { overdueMessages as messages } from './messages';
import { ReminderText, ReminderTitle } from './reminderTexts';

/** Reminds customers that they have missed a payment. */
export const OverdueContent = () => (
  <>
    <ReminderTitle {...messages.title} />
    <ReminderText {...messages.paragraphOne} />
    <ReminderText {...messages.paragraphTwo} />
  </>
);
