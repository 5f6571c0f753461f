import { overdueMessages as messages } from './messages';
import { ReminderText, ReminderTitle } from './reminderTexts';

/** For whoever has missed a payment. */
export const OverdueContent = () => (
  <>
    <ReminderTitle {...messages.title} />
    <ReminderText {...messages.paragraphOne} />
    <ReminderText {...messages.paragraphTwo} />
  </>
);
