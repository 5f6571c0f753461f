import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import {
  TrackingContext,
  TrackingDomain,
  TrackingFeature,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { Button } from '@/ui/controls/Button';
import { useWhen } from '@/ui/hooks/useWhen';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AbsoluteAnimatedBox } from './AbsoluteAnimatedBox';
import { connectedMessages as messages } from './messages';
import { useBankReturn } from './useBankReturn';
import { VarboTick } from './VarboTick';

/** Shown when the customer comes back from the bank. A new consent starts the screen afresh. */
export function OpenBankingConnectedScreen() {
  const params = useRouteParams<'OpenBankingConnected'>();
  return <Connection key={params.consent} {...params} />;
}

function Connection(params: ReturnType<typeof useRouteParams<'OpenBankingConnected'>>) {
  const dispatch = useDispatch();
  const { loading, success } = useBankReturn(params);
  const change = useSharedValue(0);

  useWhen(success, () => change.set(withTiming(1, { duration: 500 })));

  const connecting = useAnimatedStyle(() => ({
    opacity: 1 - change.get(),
    transform: [{ translateX: -DISTANCE * change.get() }],
  }));
  const connected = useAnimatedStyle(() => ({
    opacity: change.get(),
    transform: [{ translateX: DISTANCE * (1 - change.get()) }],
  }));

  const continueShopping = () => {
    dispatch(fetchCustomerDetails.start());
    navigate(...destinations.shop);
  };

  return (
    <ScreenBox colorMode="light" expanded p="m" insetBottomEnabled>
      <ScrollableBox expanded centered justifyContent="space-between" gap={24}>
        <Box width="100%" mt="m" aria-live="polite">
          <AbsoluteAnimatedBox style={connecting} aria-hidden={success}>
            <FormattedMessage {...messages.titleLoading} type="Title1" center role="heading" />
          </AbsoluteAnimatedBox>
          <AnimatedBox style={connected} aria-hidden={!success}>
            <FormattedMessage {...messages.titleSuccess} type="Title1" center role="heading" />
          </AnimatedBox>
        </Box>
        {(loading || success) && <VarboTick state={success ? 'tick' : 'loading'} />}
        <Box width="100%" mb="l">
          <AbsoluteAnimatedBox style={connecting} aria-hidden={success}>
            <FormattedMessage {...messages.descriptionLoading} center mh="s" />
          </AbsoluteAnimatedBox>
          <AnimatedBox style={connected} aria-hidden={!success}>
            <FormattedMessage {...messages.descriptionSuccess} center mh="s" />
          </AnimatedBox>
        </Box>
      </ScrollableBox>
      <Button
        title={messages.continue}
        onPress={continueShopping}
        disabled={!success}
        testID="open-banking-connected-continue-btn"
        trackingProperties={CONTINUE}
      />
    </ScreenBox>
  );
}

/** How far the texts slide. */
const DISTANCE = 120;

const CONTINUE = {
  event_name: TrackingContext.OPEN_BANKING_CONNECTION_COMPLETE_CONTINUE,
  domain: TrackingDomain.NEW_CUSTOMER,
  feature: TrackingFeature.DECISIONING,
  sub_feature: TrackingSubFeature.OPEN_BANKING,
};
