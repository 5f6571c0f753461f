import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { CenteredPage } from './CenteredPage';
import { cameraMessages as messages } from './messages';
import { useCameraPermission } from './useCameraPermission';

/** For customers who have blocked the camera: only the device's settings can change that. */
export function CameraPermissionPage() {
  const { openSettings, defer } = useCameraPermission();
  return (
    <CenteredPage>
      <Icon name="Camera" height={50} />
      <FormattedMessage {...messages.title} type="Title1" center mv="m" role="heading" />
      <FormattedMessage {...messages.line1} color="darkGrey" center mb="m" />
      <FormattedMessage {...messages.line2} color="darkGrey" center mb="l" />
      <Box alignSelf="stretch" gap={8}>
        <Button title={messages.openSettings} onPress={openSettings} testID="open-settings-btn" />
        <Button
          title={messages.cancel}
          variant="text"
          overrideTextProps={{ color: 'darkGrey' }}
          onPress={defer}
          testID="maybe-later-btn"
        />
      </Box>
    </CenteredPage>
  );
}
