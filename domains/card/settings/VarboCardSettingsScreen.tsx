import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { commonMessages } from '@/i18n/commonMessages';
import { useSmartlookSensitiveRef } from '@/services/sessionRecording';
import { TrackingScreenName, TrackingSubFeature } from '@/shared/domain/tracking';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { fetchVirtualCard } from '@/state/customer/actions';
import { useRCA } from '@/state/spend/agreements/useRCA';
import { setForceCloseModals } from '@/state/spend/unlock/actions';
import { forceCloseModalsSelector } from '@/state/spend/unlock/selectors';
import { TouchArea } from '@/ui/controls/TouchArea';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { SettingsSection } from '@/ui/lists/SettingsSection';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { CreditCardImage } from '../picture/CreditCardImage';
import { useVirtualCard } from '../useVirtualCard';
import { AddToWalletButton } from '../wallet/AddToWalletButton';
import { settingsMessages as messages } from './messages';
import { useCardSettings } from './useCardSettings';
import { VarboCardBottomSheet } from './VarboCardBottomSheet';

/** The Varbo card's page in the account. */
export function VarboCardSettingsScreen() {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const virtualCard = useVirtualCard();
  const rows = useCardSettings();
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const isComplete = Boolean(virtualCard?.PAN && virtualCard.cardExpDate && virtualCard.publicToken);
  const isFailed = useRequestSelector(fetchVirtualCard.loadingKey)?.status === 'ERROR';
  const retry = () => dispatch(fetchVirtualCard.start());
  const pending = isFailed
    ? { line: commonMessages.tryAgain, onPress: retry }
    : { line: messages.fetchingDetails, onPress: undefined };
  const { line, onPress } = isComplete ? { line: messages.showCardDetails, onPress: handleOpen } : pending;
  const mustClose = useSelector(forceCloseModalsSelector);
  useRCA();

  useWhen(mustClose, () => {
    handleClose();
    dispatch(setForceCloseModals(false));
  });

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox showsVerticalScrollIndicator={false}>
        <Box
          ref={useSmartlookSensitiveRef(true)}
          centered
          mt="l"
          mb="xl"
          role="group"
          aria-label="Varbo Card"
        >
          <TouchArea onPress={onPress} testID="varbo-card">
            {isComplete && (
              <CreditCardImage
                width={300}
                height={187}
                virtualCard={virtualCard}
                accessibilityLabel={formatMessage(messages.a11yCardLabelTouchable)}
                testID="varbo-card-image"
              />
            )}
            <FormattedMessage
              {...line}
              type="BodyBold"
              color={onPress ? 'blue' : 'slate'}
              colorMode="light"
              center
              mt="s"
              testID="under-card-message"
            />
          </TouchArea>
        </Box>
        <SettingsSection rows={rows} messages={messages} />
        <Box mt="xxl">
          <AddToWalletButton
            tracking={{
              params: {
                screen_name: TrackingScreenName.VARBO_CARD,
                sub_feature: TrackingSubFeature.MENU_VARBO_CARD,
              },
            }}
          />
        </Box>
      </ScrollableBox>
      <VarboCardBottomSheet ref={sheetModalRef} virtualCard={virtualCard} />
    </ScreenBox>
  );
}
