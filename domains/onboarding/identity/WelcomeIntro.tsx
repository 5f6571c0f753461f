import { WebURLS } from '@/app/config/webUrls';
import { WebLink } from '@/domains/welcome/signUp/WebLink';
import { Icon } from '@/shared/ui/icons/Icon';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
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
        onfidoFacialScanPolicy: (
          <WebLink
            {...messages.scanPolicy}
            type="Caption"
            url={WebURLS.ONFIDO_POLICY}
            testID="onfido-first-page-scan-policy-link"
          />
        ),
        privacyPolicy: (
          <WebLink
            {...messages.privacyPolicy}
            type="Caption"
            url={WebURLS.PRIVACY_POLICY}
            testID="onfido-first-page-privacy-policy-link"
          />
        ),
        terms: (
          <WebLink
            {...messages.terms}
            type="Caption"
            url={WebURLS.TERMS_AND_CONDITIONS}
            testID="onfido-first-page-terms-link"
          />
        ),
      }}
    />
  </WelcomeBox>
);
