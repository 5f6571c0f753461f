import { useSelector } from 'react-redux';
import { AgreementDocument } from '@/domains/enable-card/agreements/AgreementDocument';
import { SignatureField } from '@/domains/enable-card/agreements/SignatureField';
import { useSignature } from '@/domains/enable-card/agreements/useSignature';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { signUpProductSelector } from '@/state/signUp/selectors';
import type { RequiredAgreement } from '@/state/spend/agreements/types';
import { Button } from '@/ui/controls/Button';
import { useAnimatedKeyboardOffset } from '@/ui/hooks/useAnimatedKeyboardOffset';
import { AnimatedScreenBox } from '@/ui/layout/AnimatedScreenBox';
import { Box } from '@/ui/layout/Box';
import { SEGMENTATION } from '../products/segmentation';
import { messages } from './messages';
import { useOnboardingAgreement } from './useOnboardingAgreement';

interface AgreementToSignProps {
  agreement: RequiredAgreement;
  customerName?: string;
}

/** The agreement with the field for the customer's name. */
export function AgreementToSign({ agreement, customerName = '' }: AgreementToSignProps) {
  const { agreementSignatureType: agreementType, agreementVersion } = agreement;
  const productLine = useSelector(signUpProductSelector)?.productLineCode;
  const { document, isOnScreen } = useOnboardingAgreement(agreement);
  const { sign, canSign, isSettled, isSending, ...field } = useSignature(
    isOnScreen ? { agreementType, agreementVersion } : undefined,
    customerName,
  );

  const signAndAgree = () => {
    mixpanelTrack(TrackingContext.PRODUCT_ASSIGN_RCA_CONTINUE, {
      ...SEGMENTATION,
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: TrackingContext.PRODUCT_ASSIGN_RCA,
      tracking_product_line: productLine,
      RCA_Version: agreementVersion,
    });
    sign();
  };

  return (
    <AnimatedScreenBox
      colorMode="light"
      expanded
      style={{ paddingBottom: useAnimatedKeyboardOffset({ insetBottomEnabled: true }) }}
    >
      <AgreementDocument
        {...document}
        testID="rca-terms-pdf-container"
        loadingTestID="rca-loading-indicator"
      />
      <Box gap={16} p="m">
        <SignatureField {...field} texts={messages} />
        <Button
          title={messages.signAndAgree}
          onPress={signAndAgree}
          disabled={!canSign}
          settling={!isSettled}
          activity={isSending}
          testID="rca-agreement-button"
        />
      </Box>
    </AnimatedScreenBox>
  );
}
