import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ddInfo } from '@/services/logging';
import { type StatuspageIncident, StatuspageStatus } from '@/shared/statuspage/incidents';
import { useStatuspage } from '@/shared/statuspage/StatuspageProvider';
import { authFormattedCustomerId } from '@/state/auth/selectors';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { useTextValue } from '@/ui/text/TextValue';
import { messages } from './messages';
import { Notice } from './Notice';

/** Tells customers about an outage, in the words of the status page if it has any. */
export function OutageScreen() {
  const { app: incident } = useStatuspage();
  const customerId = useSelector(authFormattedCustomerId);
  const title = useTextValue(incident?.name ?? messages.outageTitle);
  const message = useTextValue(incident?.message ?? messages.outageMessage);

  useEffect(() => {
    if (incident) reportOutage(incident, customerId);
  }, [incident, customerId]);

  return (
    <Notice>
      <Box expanded centered justifyContent="center">
        <Icon name="Tools" color="green" colorMode="light" size={48} />
        <StyledText type="Title1" mv="l" center role="heading">
          {title}
        </StyledText>
        <StyledText color="darkGrey" center>
          {message}
        </StyledText>
      </Box>
    </Notice>
  );
}

function reportOutage({ name, status }: StatuspageIncident, customerId?: string) {
  const [incidentStatus] = Object.entries(StatuspageStatus).find(([, value]) => value === status) ?? [];
  ddInfo('Outage Page: outage page shown to user', {
    incidentName: name,
    incidentStatus,
    ...(customerId ? { customerId } : { anonymous: true }),
  });
}
