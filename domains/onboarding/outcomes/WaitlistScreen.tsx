import { waitlistMessages } from './messages';
import { OutcomePage } from './OutcomePage';

export const WaitlistScreen = () => <OutcomePage messages={waitlistMessages} />;
