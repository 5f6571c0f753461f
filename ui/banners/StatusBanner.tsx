import { formatDistanceToNow } from 'date-fns';
import { type ComponentProps, useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { ddInfo } from '@/services/logging';
import {
  type StatuspageComponentKey,
  type StatuspageIncident,
  StatuspageStatus,
} from '@/shared/statuspage/incidents';
import { useStatuspage } from '@/shared/statuspage/StatuspageProvider';
import { colors } from '@/shared/theme/colors';
import { setIncidentHidden } from '@/state/app/actions';
import { appHiddenIncidentSelector } from '@/state/app/selectors';
import { authFormattedCustomerId } from '@/state/auth/selectors';
import { Banner } from '../feedback/Banner';
import { statusBannerMessages as messages } from './messages';
import { SwipeableBanner } from './SwipeableBanner';

interface StatusBannerProps {
  /** The part of the service that the screen depends on. */
  componentKey: StatuspageComponentKey;
}

const statusColor: Record<StatuspageStatus, ComponentProps<typeof Banner>['iconColor']> = {
  [StatuspageStatus.scheduled]: { color: 'blue', colorMode: 'light' },
  [StatuspageStatus.degraded_performance]: { color: 'slate' },
  [StatuspageStatus.partial_outage]: { color: 'amber', colorMode: 'light' },
  [StatuspageStatus.major_outage]: { color: 'red', colorMode: 'light' },
  [StatuspageStatus.under_maintenance]: { color: 'amber', colorMode: 'light' },
};

/** Tells the customer about an incident or planned maintenance. Only planned maintenance can be dismissed. */
export function StatusBanner({ componentKey }: StatusBannerProps) {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const incident = useStatuspage()[componentKey];
  const hiddenId = useSelector(appHiddenIncidentSelector(componentKey));
  useIncidentLog(incident);
  if (!incident || incident.id === hiddenId) return null;

  const banner = (
    <Banner
      title={incident.name}
      description={incident.message}
      subDescription={formatMessage(messages.lastUpdated, {
        time: formatDistanceToNow(incident.lastUpdated),
      })}
      backgroundColor={colors.white}
      textColor={{ color: 'slate' }}
      iconName="ExclamationMarkCircle"
      iconColor={statusColor[incident.status]}
    />
  );
  if (incident.status !== StatuspageStatus.scheduled) return banner;
  return (
    <SwipeableBanner
      bannerHeight="auto"
      swipeColor={{ color: 'slate' }}
      swipeCTA={messages.dismiss}
      ctaColor={{ color: 'white' }}
      onDismiss={() => dispatch(setIncidentHidden({ component: componentKey, incidentId: incident.id }))}
      testID="dismissable-status-banner"
    >
      {banner}
    </SwipeableBanner>
  );
}

/** Logs an incident as shown whenever the status page reports it, even if its banner is hidden. */
function useIncidentLog(incident: StatuspageIncident | null | undefined) {
  const customerId = useSelector(authFormattedCustomerId);
  useEffect(() => {
    if (!incident) return;
    const [statusName] =
      Object.entries(StatuspageStatus).find(([, status]) => status === incident.status) ?? [];
    ddInfo('Outage Banner: outage banner shown to user', {
      incidentName: incident.name,
      incidentStatus: statusName,
      ...(customerId ? { customerId } : { anonymous: true }),
    });
  }, [incident, customerId]);
}
