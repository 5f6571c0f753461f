import { useNavigation } from '@react-navigation/native';
import { addDays, format } from 'date-fns';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { digitsPattern } from '@/shared/domain/dates';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLoading } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { fetchOpenBankingAccountAuthRequest } from '@/state/settings/actions';
import { getOpenBankingAccountAuthResponse } from '@/state/settings/selectors';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ExpandableBox } from '@/ui/layout/ExpandableBox';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { accordionData } from './accordionData';
import { summaryMessages as messages } from './messages';

const ACCESS_DAYS = 90;
const FCA_AUTHORISATION = 2;

/** Explains what the customer consents to, before the bank asks for that consent. */
export function OpenBankingAccountRequestSummaryScreen() {
  const { goBack } = useNavigation();
  const { bankName } = useRouteParams<'OpenBankingAccountRequestSummary'>();
  const { countryCode, openLinkCallback } = useCountry();
  const { authorisationUrl } = useSelector(getOpenBankingAccountAuthResponse) ?? {};
  const isLoading = useLoading(fetchOpenBankingAccountAuthRequest.loadingKey);
  const [openSection, setOpenSection] = useState<number | undefined>(FCA_AUTHORISATION);

  if (isLoading) return <LoadingIndicator fullscreen colorMode="light" />;

  const date90daysFromNow = format(addDays(new Date(), ACCESS_DAYS), digitsPattern(countryCode));
  return (
    <Box expanded colorMode="light">
      <ScrollView contentContainerStyle={CONTENT}>
        {accordionData({ bankName, date90daysFromNow }).map(({ title, content }, section) => (
          <ExpandableBox
            key={title.id}
            title={title}
            paragraphs={content}
            open={openSection === section}
            onArrowPress={() => setOpenSection(openSection === section ? undefined : section)}
            trackingPageName={messages.trackingPageTitle}
            p="none"
            mv="none"
            marginBottom={SHARED_LINE}
            border={false}
            titleBorders
            testID="expandable-box-container"
          />
        ))}
      </ScrollView>
      <StyledButtonContainer insetBottomEnabled p="m">
        <Button
          title={messages.next}
          onPress={openLinkCallback(authorisationUrl ?? '')}
          disabled={!authorisationUrl}
          mb="m"
          testID="banking-request-summary-next-btn"
        />
        <Button
          variant="secondary"
          title={messages.cancel}
          onPress={goBack}
          mb="m"
          testID="banking-request-summary-cancel-btn"
        />
      </StyledButtonContainer>
    </Box>
  );
}

const CONTENT = { padding: 16 };
/** Neighbouring sections overlap by a point, so that one line stands between them and not two. */
const SHARED_LINE = -1;

const StyledButtonContainer = styled(ScreenBox)`
  width: 100%;
  background-color: ${({ theme }) => theme.colors.white};
  shadow-color: ${({ theme }) => theme.colors.slate};
  shadow-offset: 0px -4px;
  shadow-opacity: 0.1;
  shadow-radius: 10px;
  elevation: 8;
`;
