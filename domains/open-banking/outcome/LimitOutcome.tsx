import { useEffect } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';
import { useRequestState } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { fetchCustomerDetails, fetchCustomerSpend } from '@/state/customer/actions';
import { customerSpendSelector } from '@/state/customer/selectors';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { PictureRoom } from '@/ui/layout/PictureRoom';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AmountAvailableBox } from './AmountAvailableBox';

interface LimitOutcomeProps {
  title: MessageDescriptor;
  paragraphs: MessageDescriptor[];
  button: { title: MessageDescriptor; eventName: string; onPress: () => void };
}

/** Says whether the credit limit has risen, with the amount that the customer can spend now. */
export function LimitOutcome({ title, paragraphs, button }: LimitOutcomeProps) {
  const dispatch = useDispatch();
  const { getS3URL } = useCountry();
  const spend = useSelector(customerSpendSelector);
  const { success, error } = useRequestState(fetchCustomerSpend.loadingKey);

  useEffect(() => {
    dispatch(fetchCustomerSpend.start());
    dispatch(fetchCustomerDetails.start());
  }, [dispatch]);

  if (!success && !error) return <LoadingIndicator fullscreen colorMode="light" />;
  return (
    <ScreenBox colorMode="light" expanded p="m" insetBottomEnabled>
      <ScrollableBox expanded bounces={false}>
        <FormattedMessage {...title} type="LargeTitle" role="heading" />
        <PictureRoom aspectRatio={343 / 250}>
          <RemoteImage
            source={{ uri: getS3URL({ fileName: 'open_banking_credit_increase.png' }) }}
            style={styles.picture}
            testID="imageUrl"
          />
          {spend?.availableToSpend !== undefined && (
            <AmountAvailableBox availableAmount={spend.availableToSpend} currency={spend.currency} />
          )}
        </PictureRoom>
        {paragraphs.map((paragraph) => (
          <FormattedMessage key={paragraph.id} {...paragraph} mb="m" />
        ))}
      </ScrollableBox>
      <Button
        title={button.title}
        onPress={button.onPress}
        mt="s"
        testID="open-banking-spend-now-btn"
        trackingProperties={{
          event_name: button.eventName,
          domain: TrackingDomain.NEW_CUSTOMER,
          feature: TrackingFeature.DECISIONING,
          sub_feature: TrackingSubFeature.OPEN_BANKING,
        }}
      />
    </ScreenBox>
  );
}

const styles = StyleSheet.create({ picture: { position: 'absolute', width: '96%', height: '100%' } });
