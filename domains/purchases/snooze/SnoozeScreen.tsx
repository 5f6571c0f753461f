import { useIsFocused } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { TrackingContext, TrackingScreenName } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { useRCA } from '@/state/spend/agreements/useRCA';
import { isSnoozeRCASignedSelector, snoozeFeeSelector } from '@/state/spend/snooze/selectors';
import { Button } from '@/ui/controls/Button';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { commonTrackingParams } from './commonTrackingParams';
import { ListItem } from './ListItem';
import { snoozeScreenMessages as messages } from './messages';

const PLACE = { ...commonTrackingParams, screen_name: TrackingScreenName.VIEW_AGREEMENT_SNOOZE };

const ROWS = [
  messages.snoozeDescriptionBullet2,
  messages.snoozeDescriptionBullet3,
  messages.snoozeDescriptionBullet5,
  messages.snoozeDescriptionBullet4,
];

/** Explains snoozing, and leads to the credit agreement that customers have to sign for it. */
export function SnoozeScreen() {
  const isInFront = useIsFocused();
  const isSigned = useSelector(isSnoozeRCASignedSelector);
  const feeAmount = formatCurrency(useSelector(customerCurrencySelector), useSelector(snoozeFeeSelector));
  useRCA();

  useWhen(isSigned && isInFront, () => navigate(RouteNames.ACCOUNT_HOME));

  const viewAgreement = () =>
    navigate(RouteNames.RCA_AGREEMENT_TERMS, {
      ...PLACE,
      runWhenDone: (isSnoozeUnlocked) => navigate(...destinations.dashboard({ isSnoozeUnlocked })),
    });

  return (
    <ScreenBox colorMode="light" expanded>
      <ScrollableBox ph="m" insetBottomEnabled>
        <FormattedMessage {...messages.goodNews} mt="s" mb="m" />
        <Box role="list" mh="m" gap={12}>
          {ROWS.map((row) => (
            <ListItem key={row.id} {...row} values={{ feeAmount }} />
          ))}
        </Box>
        <FormattedMessage {...messages.fineprintText} type="Caption" center mv="m" />
        <Button
          title={messages.viewAgreement}
          titleType="HeadlineBold"
          onPress={viewAgreement}
          trackingProperties={{
            event_name: TrackingContext.VIEW_AGREEMENT,
            ...PLACE,
          }}
          mb="m"
          testID="view-agreement-button"
        />
      </ScrollableBox>
    </ScreenBox>
  );
}
