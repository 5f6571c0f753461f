import { useNavigation } from '@react-navigation/native';
import { commonMessages } from '@/i18n/commonMessages';
import { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { errorMessages as messages } from './messages';
import { OnfidoErrorBody } from './OnfidoErrorBody';

/** Tells the customer that their document was refused or its check failed, and lets them try again. */
export function ErrorPage() {
  const { navigate } = useNavigation();
  const { docType: refused } = useRouteParams<'OnfidoErrorPage'>();
  const docType = refused ?? OnfidoDocumentType.DRIVING_LICENCE;
  const isLicence = docType === OnfidoDocumentType.DRIVING_LICENCE;
  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox bounces={false} flexGrow={1} centered justifyContent="center" p="m">
        <Icon name="ExclamationMarkCircle" size={64} color="amber" />
        <OnfidoErrorBody docType={refused} />
      </ScrollableBox>
      <Box m="m">
        <Button
          title={isLicence ? messages.uploadAgain : commonMessages.tryAgain}
          onPress={() => navigate(RouteNames.ONFIDO_UPLOAD, { docType })}
          testID="retry-btn"
        />
      </Box>
    </ScreenBox>
  );
}
