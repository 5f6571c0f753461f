import type { MessageDescriptor } from 'react-intl';
import { WebURLS } from '@/shared/config/webUrls';
import { Icon } from '@/ui/icons/Icon';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { WebLink } from '@/ui/text/WebLink';
import { welcomeMessages as messages } from './messages';
import { WelcomeBox } from './WelcomeBox';

/** Why an identity is checked, and what the customer agrees to. */
export const WelcomeIntro = () => (
  <WelcomeBox testID="onfido-page-welcome1">
    <Icon name="PersonQuestionFill" size={76} color="green" colorMode="dark" />
    <FormattedMessage {...messages.title} type="Title1" center mv="m" role="heading" />
    <FormattedMessage {...messages.line1} center mb="m" />
    <FormattedMessage {...messages.line2} center mb="l" />
    <FormattedMessage
      {...messages.consent}
      type="Caption"
      color="darkGrey"
      center
      values={{
        onfidoFacialScanPolicy: linkTo(messages.scanPolicy, WebURLS.ONFIDO_POLICY, 'scan-policy'),
        privacyPolicy: linkTo(messages.privacyPolicy, WebURLS.PRIVACY_POLICY, 'privacy-policy'),
        terms: linkTo(messages.terms, WebURLS.TERMS_AND_CONDITIONS, 'terms'),
      }}
    />
  </WelcomeBox>
);

const linkTo = (text: MessageDescriptor, url: string, name: string) => (
  <WebLink {...text} type="Caption" url={url} testID={`onfido-first-page-${name}-link`} />
);
