import type { Control, FieldErrors } from 'react-hook-form';
import { useIntl } from 'react-intl';
import { WebURLS } from '@/shared/config/webUrls';
import { CountryCode } from '@/shared/domain/country';
import { TrackingContext } from '@/shared/domain/tracking';
import { useCountry } from '@/state/app/useCountry';
import { errorMessageOf } from '@/ui/forms/errorMessageOf';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { WebLink } from '@/ui/text/WebLink';
import { CheckBox } from './CheckBox';
import { messages } from './messages';
import type { SignUpFields } from './signUpSchema';

interface SignUpCheckBoxSectionProps {
  control: Control<SignUpFields>;
  errors: FieldErrors<SignUpFields>;
}

/** What the customer has to confirm, and what they may choose. */
export function SignUpCheckBoxSection({ control, errors }: SignUpCheckBoxSectionProps) {
  const { formatMessage } = useIntl();
  const isUS = useCountry().countryCode === CountryCode.US;
  const confirmation = isUS
    ? {
        label: <TermsLabel />,
        hasLinks: true,
        accessibilityLabel: formatMessage(messages.agreeToTerms, {
          privacyPolicy: formatMessage(messages.ppLink),
          terms: formatMessage(messages.tcLink),
          ECD: formatMessage(messages.ECD),
        }),
      }
    : {
        label: <FormattedMessage {...messages.iHaveCheckedMyEmail} type="Subheadline" />,
        accessibilityLabel: formatMessage(messages.iHaveCheckedMyEmail),
      };
  return (
    <Box mt="s" gap={4}>
      <CheckBox
        {...confirmation}
        control={control}
        name="emailChecked"
        required
        errorMessage={errorMessageOf(messages, errors.emailChecked)}
        testID="email-checked-checkbox"
        trackingContext={TrackingContext.PERSONAL_DETAILS_CONFIRM_EMAIL}
      />
      <CheckBox
        control={control}
        name="newsletter"
        label={<FormattedMessage {...messages.keepMeUpToDate} type={isUS ? 'Caption' : 'Subheadline'} />}
        accessibilityLabel={formatMessage(messages.keepMeUpToDate)}
        testID="newsletter-checkbox"
        trackingContext={TrackingContext.PERSONAL_DETAILS_MARKETING}
      />
    </Box>
  );
}

const TermsLabel = () => (
  <FormattedMessage
    {...messages.agreeToTerms}
    type="Caption"
    values={{
      privacyPolicy: <WebLink {...messages.ppLink} type="Caption" url={WebURLS.PRIVACY_POLICY} />,
      terms: <WebLink {...messages.tcLink} type="Caption" url={WebURLS.TERMS_AND_CONDITIONS} />,
      ECD: <WebLink {...messages.ECD} type="Caption" url={WebURLS.ELECTRONIC_COMMUNICATIONS_DISCLOSURE} />,
    }}
  />
);
