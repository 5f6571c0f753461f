import type { ReactNode } from 'react';
import { FormProvider } from 'react-hook-form';
import { useSelector } from 'react-redux';
import { LoqateAddress } from '@/domains/address/LoqateAddress';
import { VGSFieldType } from '@/platform/vault/fieldKinds';
import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import {
  TrackingContext,
  TrackingDomain,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { customerHasLinkedCardSelector } from '@/state/customer/selectors';
import type { BrowserInfo } from '@/state/spend/payNow/types';
import { Button } from '@/ui/controls/Button';
import { LoadingPlaceholder } from '@/ui/feedback/LoadingPlaceholder';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { Box } from '@/ui/layout/Box';
import { VGSCardInput, VGSCVCInput, VGSExpDateInput, VGSTextInput } from '@/ui/vault/vaultFields';
import { AddDebitCardErrorModal } from './AddDebitCardErrorModal';
import { AddDebitCardSuccessModal } from './AddDebitCardSuccessModal';
import { formMessages as messages } from './messages';
import { ScanCardButton } from './ScanCardButton';
import { useCardScanner } from './useCardScanner';
import { useDebitCardForm } from './useDebitCardForm';

interface DebitCardFormProps {
  /** Until it has been collected, no card can be sent. */
  browserInfo?: BrowserInfo;
  /** Shown above the fields. */
  children?: ReactNode;
}

export function DebitCardForm({ browserInfo, children }: DebitCardFormProps) {
  const hasCard = useSelector(customerHasLinkedCardSelector);
  const { form, fieldOf, submit, isAddressKnown, editAddress } = useDebitCardForm(browserInfo);
  const scan = useCardScanner();

  return (
    <FormScreen
      footer={
        <Button
          title={hasCard ? messages.submitUpdate : messages.submit}
          onPress={submit}
          settling={!browserInfo}
          testID="submit-btn"
          trackingProperties={SUBMITTED}
        />
      }
    >
      {children}
      <Box ref={useSmartlookSensitiveRef(true)} mt="m">
        <VGSTextInput
          {...fieldOf('nameOnCard')}
          fieldType={VGSFieldType.cardHolderName}
          placeholder={messages.nameOnCard}
          refusal={messages.nameRefused}
          style={FIELD}
        />
        <VGSCardInput
          {...fieldOf('cardNumber')}
          placeholder={messages.cardNumber}
          right={<ScanCardButton onPress={scan} />}
          style={FIELD}
        />
        <Box horizontal gap={16}>
          <VGSExpDateInput {...fieldOf('cardExpDate')} placeholder={messages.exp} style={HALF} />
          <VGSCVCInput {...fieldOf('cardCvvNumber')} placeholder={messages.cvv} style={HALF} />
        </Box>
      </Box>
      {isAddressKnown ? (
        <FormProvider {...form}>
          <LoqateAddress title={messages.billingAddress} onEdit={editAddress} />
        </FormProvider>
      ) : (
        <LoadingPlaceholder height={112} borderRadius={10} m="none" />
      )}
      <AddDebitCardErrorModal />
      <AddDebitCardSuccessModal />
    </FormScreen>
  );
}

const FIELD = { ...ROOM_FOR_ERROR, paddingBottom: 8 };
const HALF = { ...FIELD, flex: 1 };

const SUBMITTED = {
  event_name: TrackingContext.ADD_DEBIT_CARD_DETAILS_SUBMIT,
  domain: TrackingDomain.SPEND,
  screen_name: TrackingScreenName.ADD_DEBIT_CARD_DETAILS,
  sub_feature: TrackingSubFeature.ADD_DEBIT_CARD,
};
