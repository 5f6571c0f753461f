import { useNavigation } from '@react-navigation/native';
import { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import { WebURLS } from '@/shared/config/webUrls';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { WebLink } from '@/ui/text/WebLink';
import { documentMessages as messages } from './messages';
import { useApplicant } from './useApplicant';

const DOCUMENTS = [
  { docType: OnfidoDocumentType.PASSPORT, title: messages.passport, testID: 'passport-btn' },
  { docType: OnfidoDocumentType.DRIVING_LICENCE, title: messages.driversLicense, testID: 'dlicense-btn' },
  { docType: OnfidoDocumentType.NATIONAL_IDENTITY_CARD, title: messages.idCard, testID: 'idcard-btn' },
];

export function DocumentPage() {
  const { navigate } = useNavigation();
  const { isLoading } = useApplicant();
  if (isLoading) return <LoadingIndicator fullscreen colorMode="light" />;

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled testID="onfido-page-document">
      <ScrollableBox bounces={false} flexGrow={1} ph="m" pv="m">
        <Box flexGrow={1} justifyContent="center">
          <FormattedMessage {...messages.title} type="Title2" center role="heading" />
          <FormattedMessage {...messages.description} color="darkGrey" center mv="l" />
          <Box gap={16} mb="l">
            {DOCUMENTS.map(({ docType, ...button }) => (
              <Button
                key={docType}
                {...button}
                onPress={() => navigate(RouteNames.ONFIDO_UPLOAD, { docType })}
              />
            ))}
          </Box>
        </Box>
        <FormattedMessage
          {...messages.disclaimer}
          type="Caption"
          center
          values={{
            onfidoFacialScanPolicy: (
              <WebLink {...messages.scanPolicy} type="Caption" url={WebURLS.ONFIDO_POLICY} />
            ),
            varboPrivacyPolicy: (
              <WebLink {...messages.privacyPolicy} type="Caption" url={WebURLS.PRIVACY_POLICY} />
            ),
            termsOfService: <WebLink {...messages.terms} type="Caption" url={WebURLS.TERMS_AND_CONDITIONS} />,
          }}
        />
      </ScrollableBox>
    </ScreenBox>
  );
}
