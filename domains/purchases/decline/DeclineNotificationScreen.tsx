import { ScrollView, StyleSheet } from 'react-native';
import { DECLINE_NOTIFICATION_TYPES } from '@/shared/domain/declineNotificationTypes';
import { navigate } from '@/shared/navigation/navigation';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useCountry } from '@/state/app/useCountry';
import { Button } from '@/ui/controls/Button';
import { LogoBgScreenBox } from '@/ui/layout/LogoBgScreenBox';
import { PictureRoom } from '@/ui/layout/PictureRoom';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { declineContents } from './declineContents';
import { FlowingMessage } from './FlowingMessage';
import { overdueMessages } from './messages';
import { VideoComponent } from './VideoComponent';

/** Tells why a card purchase was declined and what to do next. */
export function DeclineNotificationScreen() {
  const { getS3URL } = useCountry();
  const { declineType, overdueInstalmentsCount: amount = 0 } = useRouteParams<'DeclineNotification'>();
  const { title, video, image, body, buttonText, target } = declineContents[declineType];
  const hasMissedMore = declineType === DECLINE_NOTIFICATION_TYPES.OVERDUE_INSTALMENT && amount > 1;
  const heading = hasMissedMore ? overdueMessages.titleMultiple : title;
  return (
    <LogoBgScreenBox colorMode="light" hideBackgroundLogo ph="none" pt="xxxxl">
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingHorizontal: 16, paddingVertical: 8 }}>
        <FlowingMessage {...heading} values={{ amount }} type="Title1" role="heading" testID="title" />
        {video && (
          <VideoComponent
            source={getS3URL({ fileName: video.file })}
            thumbnail={getS3URL({ fileName: video.thumbnail })}
          />
        )}
        {image && (
          <PictureRoom aspectRatio={343 / 274}>
            <RemoteImage
              source={{ uri: getS3URL({ fileName: image }) }}
              style={StyleSheet.absoluteFill}
              testID="decline-image"
            />
          </PictureRoom>
        )}
        {body}
      </ScrollView>
      <Button
        title={buttonText}
        onPress={() => navigate(...target)}
        mh="m"
        mt="m"
        testID="decline-notification-continue-button"
      />
    </LogoBgScreenBox>
  );
}
