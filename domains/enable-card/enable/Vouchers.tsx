import { useIntl } from 'react-intl';
import { FadeIn } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/app/services/analytics';
import { copyText } from '@/shared/device/copyText';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { TrackingAction, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { Icon } from '@/shared/ui/icons/Icon';
import { AnimatedBox } from '@/shared/ui/layout/AnimatedBox';
import { Box } from '@/shared/ui/layout/Box';
import { SelectableBox } from '@/shared/ui/layout/SelectableBox';
import { StyledText } from '@/shared/ui/text/StyledText';
import { baseColors } from '@/shared/ui/theme/colors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { unlockActiveSelector } from '@/state/spend/unlock/selectors';
import { voucherMessages as messages } from './messages';
import { VoucherTerms } from './VoucherTerms';

/** A voucher, whose code is copied by a tap. */
export function Vouchers({ voucher }: { voucher: Voucher }) {
  const { id, code = '', description, terms = '' } = voucher;
  const { formatMessage } = useIntl();
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const unlockActive = useSelector(unlockActiveSelector);

  const track = (action: string) =>
    mixpanelTrack(`card_activated_voucher_${action}`, {
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: unlockActive
        ? TrackingScreenName.REVIEW_ENABLED_CARD
        : TrackingScreenName.REVIEW_PAYMENT_OPTION,
      voucherId: id,
      ...purchase,
    });

  const copy = () => {
    copyText(code, formatMessage(messages.copied));
    track('code_copy');
  };

  return (
    <AnimatedBox entering={FadeIn} gap={8} testID={`voucher-item-${code}`}>
      <StyledText>{description}</StyledText>
      <Box borderRadius={12} borderWidth={2} borderColor={baseColors.paleBlue} overflow="hidden">
        <SelectableBox
          horizontal
          centered
          justifyContent="space-between"
          gap={8}
          minHeight={44}
          p="m"
          onPress={copy}
          accessibilityLabel={`Copy ${code}`}
          testID={`voucher-code-copy-button-${id}`}
        >
          <StyledText type="BodyBold" style={WRAPPED}>
            {code}
          </StyledText>
          <Icon name="Duplicate" color="slate" />
        </SelectableBox>
        <VoucherTerms
          terms={terms}
          onToggle={(word) => track(`terms_read_${word}_${TrackingAction.PRESSED}`)}
        />
      </Box>
    </AnimatedBox>
  );
}

const WRAPPED = { flexShrink: 1 };
