import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { welcomeMessages as messages } from './messages';
import { OnfidoTipBox } from './OnfidoTipBox';
import { WelcomeBox } from './WelcomeBox';

/** Tips for good photos, and which partner checks them. */
export const WelcomeTips = () => (
  <WelcomeBox testID="onfido-page-welcome2">
    <FormattedMessage {...messages.tips} type="Title1" center role="heading" />
    <FormattedMessage {...messages.partner} center mv="m" />
    <OnfidoTipBox variant="firstTry" />
  </WelcomeBox>
);
