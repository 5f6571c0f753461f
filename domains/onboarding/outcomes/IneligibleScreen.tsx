import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { initialiseIntercom } from '@/state/app/actions';
import { useStopGlobalLoader } from '@/state/useStopGlobalLoader';
import { Button } from '@/ui/controls/Button';
import { LogoBgScreenBox } from '@/ui/layout/LogoBgScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { ineligibleMessages as messages } from './messages';
import { useEligibilityHelp } from './useEligibilityHelp';

/** Tells an applicant, or a customer who wants to enable their card, that they aren't eligible for credit. */
export function IneligibleScreen() {
  const dispatch = useDispatch();
  const { showRequirements, contactSupport } = useEligibilityHelp();
  useAppsFlyerEvent('app_ineligible_page');
  useStopGlobalLoader();

  useEffect(() => {
    dispatch(initialiseIntercom.start());
  }, [dispatch]);

  const eligibility = (
    <FormattedMessage
      {...messages.eligibilityRequirementsLink}
      color="brightBlue"
      textDecorationLine="underline"
      onPress={showRequirements}
      testID="us-eligibility-link"
    />
  );
  return (
    <LogoBgScreenBox colorMode="light" logoPosition="right" insetTopEnabled>
      <ScrollableBox flexGrow={1} justifyContent="center" pv="xxxxl">
        <FormattedMessage {...messages.title} type="Title1" center mv="l" role="heading" />
        <FormattedMessage
          {...messages.defaultBodyOne}
          values={{ eligibility }}
          center
          testID="ineligible-text-body"
        />
        <FormattedMessage {...messages.defaultBodyTwo} center mt="m" />
      </ScrollableBox>
      <Button title={messages.contactSupport} onPress={contactSupport} testID="contact-support-button" />
    </LogoBgScreenBox>
  );
}
