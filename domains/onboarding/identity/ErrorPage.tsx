import { useNavigation } from '@react-navigation/native';
import { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { Button } from '@/shared/ui/controls/Button';
import { Icon } from '@/shared/ui/icons/Icon';
import { Box } from '@/shared/ui/layout/Box';
import { ScreenBox } from '@/shared/ui/layout/ScreenBox';
import { ScrollableBox } from '@/shared/ui/layout/ScrollableBox';
import { errorMessages as messages } from './messages';
import { OnfidoErrorBody } from './OnfidoErrorBody';

/** The document was refused, or its check came to nothing. */
export function ErrorPage() {
  const { navigate } = useNavigation();
  const { docType } = useRouteParams<'OnfidoErrorPage'>();
  const uploadAgain = () =>
    navigate(RouteNames.ONFIDO_UPLOAD, { docType: docType ?? OnfidoDocumentType.DRIVING_LICENCE });
  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox bounces={false} flexGrow={1} centered justifyContent="center" p="m">
        <Icon name="ExclamationMarkCircle" size={64} color="amber" />
        <OnfidoErrorBody docType={docType} />
      </ScrollableBox>
      <Box m="m">
        <Button title={messages.uploadAgain} onPress={uploadAgain} testID="retry-btn" />
      </Box>
    </ScreenBox>
  );
}
