import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { idvWorkflowRunIdSelector } from '@/state/idv/selectors';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { CarouselScreen } from '../carousel/CarouselScreen';
import { welcomeMessages as messages } from './messages';
import { useApplicant } from './useApplicant';
import { WelcomeIntro } from './WelcomeIntro';
import { WelcomeTips } from './WelcomeTips';

export function WelcomePage() {
  const { navigate } = useNavigation();
  const { countryCode } = useCountry();
  const hasWorkflow = useSelector(idvWorkflowRunIdSelector) !== undefined;
  const [currentPage, setCurrentPage] = useState(0);
  const { isLoading } = useApplicant();
  if (isLoading) return <LoadingIndicator fullscreen colorMode="light" />;

  const start = () => {
    if (countryCode === CountryCode.US) {
      navigate(RouteNames.ONFIDO_UPLOAD, { docType: OnfidoDocumentType.DRIVING_LICENCE });
    } else navigate(hasWorkflow ? RouteNames.ONFIDO_UPLOAD : RouteNames.ONFIDO_DOCUMENT);
  };
  return (
    <CarouselScreen
      currentPage={currentPage}
      setCurrentPage={setCurrentPage}
      pages={[
        { content: <WelcomeIntro />, button: { title: messages.getStarted, testID: 'get-started-btn' } },
        { content: <WelcomeTips />, button: { title: messages.start, testID: 'verify-btn', onPress: start } },
      ]}
    />
  );
}
