import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch } from 'react-redux';
import { AutoBillingInformation } from '@/domains/retailer/auto-billing/AutoBillingInformation';
import { UserSettingType } from '@/shared/domain/account';
import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import { fetchAllUserSettings, updateUserSetting } from '@/state/settings/actions';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { Toggle } from '@/ui/controls/Toggle';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ExpandableBox } from '@/ui/layout/ExpandableBox';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { useModal } from '@/ui/overlays/ModalProvider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { MasterToggleAutoBillingModal } from './MasterToggleAutoBillingModal';
import { preferenceMessages as messages, preferenceInformationMessages, toggleMessages } from './messages';
import { useAutoBillingTerms } from './useAutoBillingTerms';

/** Switches Auto Billing for purchases to come: whether their payments are collected automatically. */
export function AutoBillingPreferenceScreen() {
  const { formatMessage } = useIntl();
  const { showModal, hideModal } = useModal();
  const navigateToTerms = useAutoBillingTerms();
  const dispatch = useDispatch();
  const setting = useUserSetting(UserSettingType.AUTO_BILLING_ENABLED);
  const { error } = useRequestState(fetchAllUserSettings.loadingKey);
  const isEnabled = setting?.value === 'true';
  const isBusy = useLoading(updateUserSetting.loadingKey);
  const [isFirstOpen, setFirstOpen] = useState(false);
  const [isSecondOpen, setSecondOpen] = useState(false);

  if (setting === undefined) {
    if (error) return <LoadFailure fullscreen onRetry={() => dispatch(fetchAllUserSettings.start())} />;
    return <LoadingIndicator fullscreen colorMode="light" />;
  }

  const ask = () => {
    if (isBusy) return;
    showModal(
      <MasterToggleAutoBillingModal
        isAutoBillingEnabled={isEnabled}
        onClose={hideModal}
        onTermsNavigate={navigateToTerms}
      />,
    );
  };
  const information = {
    navigateToTerms,
    messages: preferenceInformationMessages,
    learnMoreTestID: 'auto-billing-learn-more',
  };

  return (
    <ScreenBox colorMode="light" expanded>
      <ScrollableBox insetBottomEnabled>
        <Box horizontal centered justifyContent="space-between" gap={16} p="m">
          <Box expanded>
            <FormattedMessage
              {...(isEnabled ? messages.autoBillingEnabled : messages.autoBillingDisabled)}
              type="BodyBold"
              testID="auto-billing-enabled"
            />
            <FormattedMessage {...messages.forAllUpcomingPurchases} type="Subheadline" color="darkGrey" />
          </Box>
          <Toggle
            value={isEnabled}
            onValueChange={ask}
            accessibilityLabel={formatMessage(toggleMessages.autoBillingState)}
            testID="auto-billing-master-toggle"
          />
        </Box>
        <AutoBillingInformation {...information} isAutoBillingEnabled={isEnabled} />
        <ExpandableBox
          title={isEnabled ? messages.whatHappensDisabled : messages.whatHappensEnabled}
          open={isFirstOpen}
          onArrowPress={() => setFirstOpen(!isFirstOpen)}
          trackingPageName={messages.whatHappensDisabled}
          border={false}
          mt="l"
        >
          <AutoBillingInformation {...information} isAutoBillingEnabled={!isEnabled} color="slate" />
        </ExpandableBox>
        <ExpandableBox
          title={messages.canIChange}
          open={isSecondOpen}
          onArrowPress={() => setSecondOpen(!isSecondOpen)}
          trackingPageName={messages.canIChange}
          border={false}
        >
          <Box mh="m" mb="m" gap={16}>
            <FormattedMessage {...messages.yesYouCanChange} type="Subheadline" />
            <FormattedMessage
              {...messages.toChangeAllFuture}
              values={{
                toChangeAllFutureHeadline: (
                  <FormattedMessage {...messages.toChangeAllFutureHeadline} type="SubheadlineBold" />
                ),
              }}
              type="Subheadline"
            />
            <FormattedMessage
              {...messages.toChangeExisting}
              values={{
                toChangeExistingHeadline: (
                  <FormattedMessage {...messages.toChangeExistingHeadline} type="SubheadlineBold" />
                ),
              }}
              type="Subheadline"
            />
          </Box>
        </ExpandableBox>
      </ScrollableBox>
    </ScreenBox>
  );
}
