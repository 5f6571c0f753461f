import { useEffect, useState } from 'react';
import { Dimensions } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchLimitBuilderInfo } from '@/state/customer/actions';
import { customerCurrencySelector, customerLimitBuilderLimitsSelector } from '@/state/customer/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AnimatedDial, AnimatedDialLabelType } from './AnimatedDial';
import { messages } from './messages';

/** The customer's credit limit, on a dial from the lowest limit to the highest that they can reach. */
export function LimitDial() {
  const dispatch = useDispatch();
  const currency = useSelector(customerCurrencySelector);
  const limits = useSelector(customerLimitBuilderLimitsSelector);
  const request = useRequestState(fetchLimitBuilderInfo.loadingKey);
  const [isShort, setShort] = useState(true);
  const isLoading = request.loading || isShort;

  useEffect(() => {
    dispatch(fetchLimitBuilderInfo.start());
    const timer = setTimeout(() => setShort(false), SHORTEST_WAIT);
    return () => clearTimeout(timer);
  }, [dispatch]);

  const reveal = useSharedValue(0);
  useWhen(!isLoading, () => reveal.set(withTiming(1, { duration: 600, easing: Easing.out(Easing.cubic) })));
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: LINES * (1 - reveal.get()) }] }));
  const appearing = useAnimatedStyle(() => ({ opacity: reveal.get() }));

  /** While the limits load, invisible lines take up their space. */
  const hasLine = (value?: number) => isLoading || value !== undefined;
  const amount = (value?: number) => (
    <FormattedCurrency
      currency={currency}
      amount={value}
      type="Title3Regular"
      color="darkGrey"
      showDecimal={false}
    />
  );
  return (
    <ScrollableBox flexGrow={1} centered justifyContent="center" ph="m" bounces={false}>
      <AnimatedBox style={rising}>
        <FormattedMessage {...messages.creditDialTitle} type="Title1" center mb="m" role="heading" />
        <AnimatedBox style={appearing}>
          {hasLine(limits?.current) && (
            <FormattedMessage
              {...messages.startingLimit}
              values={{ startingLimit: amount(limits?.current) }}
              type="Title3"
              color="darkGrey"
              center
            />
          )}
          {hasLine(limits?.max) && (
            <FormattedMessage
              {...messages.maxLimit}
              values={{ maxLimit: amount(limits?.max) }}
              type="Title3"
              color="darkGrey"
              center
              mb="xl"
            />
          )}
        </AnimatedBox>
      </AnimatedBox>
      {!request.error && (
        <Box pb="s">
          <AnimatedDial
            size={SIZE}
            value={limits?.current}
            minValue={limits?.min}
            maxValue={limits?.max}
            deltaValue={limits?.delta}
            labelType={AnimatedDialLabelType.Currency}
            loading={isLoading}
            animateValue
          />
        </Box>
      )}
      <Box ph="s" pb="m">
        <FormattedMessage {...messages.creditDialBody} type="Headline" center testID="credit-dial-body" />
      </Box>
    </ScrollableBox>
  );
}

/** The shortest time for which the dial pulses, in milliseconds. */
const SHORTEST_WAIT = 1000;

/** How far the title moves up while the limit lines appear, in points. */
const LINES = 64;

const SIZE = Math.min(252, Dimensions.get('screen').width - 64);
