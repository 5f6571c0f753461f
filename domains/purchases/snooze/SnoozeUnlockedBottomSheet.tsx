import { Dimensions } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { formatCurrency } from '@/shared/domain/money';
import { useCountry } from '@/state/app/useCountry';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { useRCA } from '@/state/spend/agreements/useRCA';
import { snoozeFeeSelector } from '@/state/spend/snooze/selectors';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ListItem } from './ListItem';
import type { SnoozeUnlockBottomSheetVariant } from './SnoozeUnlockBottomSheetVariant';
import { snoozeUnlockedMessages as messages } from './snoozeUnlockedMessages';
import { useSnoozeUnlockedSheet } from './useSnoozeUnlockedSheet';

interface SnoozeUnlockedBottomSheetProps {
  /** The place where the sheet opens, for analytics. */
  variant: SnoozeUnlockBottomSheetVariant;
}

/** Explains snoozing. Customers who haven't signed the credit agreement for it can do so from here. */
export function SnoozeUnlockedBottomSheet({ variant }: SnoozeUnlockedBottomSheetProps) {
  const { getS3URL } = useCountry();
  const currency = useSelector(customerCurrencySelector);
  const feeAmount = formatCurrency(currency, useSelector(snoozeFeeSelector));
  const { sheet, isSigned, isVisible, close, viewAgreement } = useSnoozeUnlockedSheet(variant);
  // The agreement's screen needs what this fetches.
  useRCA();

  return (
    <BottomSheetModal
      ref={sheet}
      onDismiss={close}
      footer={
        <Box p="m" gap={8}>
          {isSigned ? (
            <Button title={messages.gotIt} onPress={close} testID="got-it-button" />
          ) : (
            <>
              <FormattedMessage {...messages.agreeRCA} type="Caption" />
              <Button title={messages.viewAgreement} onPress={viewAgreement} testID="view-agreement-button" />
              <Button
                variant="secondary"
                title={messages.maybeLater}
                onPress={close}
                testID="maybe-later-button"
              />
            </>
          )}
        </Box>
      }
    >
      <Box ph="m" pt="m" testID={`snooze-unlocked-modal-${isVisible ? 'visible' : 'hidden'}`}>
        <FormattedMessage
          {...(isSigned ? messages.snoozeUnlocked : messages.unlockSnooze)}
          type="Title1"
          role="heading"
          testID="snooze-unlocked"
        />
        <SnoozeImage source={{ uri: getS3URL({ fileName: 'snooze-unlocked.png' }) }} />
        <FormattedMessage {...messages.goodNews} mb="m" />
        <Box role="list">
          <ListItem {...messages.snoozeForFree} />
          <ListItem {...messages.snoozeEverything} values={{ feeAmount }} />
          <ListItem {...messages.onePerLoan} />
          <ListItem {...messages.latePayments} />
        </Box>
        {isSigned && (
          <FormattedMessage {...messages.missingPayments} type="Caption" testID="missing-payments-copy" />
        )}
      </Box>
    </BottomSheetModal>
  );
}

const SNOOZE_IMAGE_MAX_HEIGHT = Dimensions.get('window').height / 3.5;

const SnoozeImage = styled(RemoteImage)`
  width: 100%;
  height: ${SNOOZE_IMAGE_MAX_HEIGHT}px;
  margin: 16px 0;
  border-radius: 10px;
`;
