import { View } from 'react-native';
import { WebURLS } from '@/shared/config/webUrls';
import { colors } from '@/shared/theme/colors';
import { useCountry } from '@/state/app/useCountry';
import type { UnmatchedRefund } from '@/state/customer/types';
import { HitRoom } from '@/ui/controls/HitRoom';
import { TouchArea } from '@/ui/controls/TouchArea';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Row } from '@/ui/layout/Row';
import { ModalContentWrapper } from '@/ui/overlays/ModalContentWrapper';
import { TapShield } from '@/ui/overlays/TapShield';
import { ButtonBlock } from './ButtonBlock';
import { LegacyFormattedMessage } from './LegacyFormattedMessage';
import { refundMessages as messages } from './messages';
import { RefundTitles } from './RefundTitles';
import { RetailerList } from './RetailerList';
import { useRefundMatching } from './useRefundMatching';
import { useRefundReturn } from './useRefundReturn';

interface UnmatchedRefundsModalProps {
  refunds: UnmatchedRefund[];
  onClose: () => void;
}

/** Lets the customer say which purchase each refund belongs to. */
export function UnmatchedRefundsModal({ refunds, onClose }: UnmatchedRefundsModalProps) {
  const { openLinkCallback } = useCountry();
  const { pairs, refund, candidates, matched, selected, select, next, previous } = useRefundMatching(refunds);
  const { isSending, send } = useRefundReturn(pairs, onClose);
  const isSettled = useIsSettled(pairs.length);
  const isLastScreen = refund === undefined;

  const goOn = () => {
    // A key that is held down presses again and again, and would confirm what nobody has read.
    if (!isSettled) return;
    if (isLastScreen) send();
    else next();
  };

  return (
    <ModalContentWrapper>
      <RefundTitles lastScreenUnMatchRefunds={matched} displayedRefund={refund} />
      <RetailerList
        lastScreenUnMatchRefunds={matched}
        filteredPurchases={candidates}
        purchaseTransId={selected}
        isLastScreen={isLastScreen}
        onPress={select}
      />
      <View>
        <ButtonBlock
          isLoading={isSending}
          onNext={goOn}
          onPrevious={previous}
          isNextButtonActive={selected !== undefined}
          isLastScreen={isLastScreen}
          isFirstScreen={pairs.length === 0}
        />
        {!isSettled && <TapShield />}
      </View>
      <Row alignHorizontal="center" marginTop={16} style={{ gap: 4 }}>
        <LegacyFormattedMessage {...messages.raiseAdispute} type="psmall" />
        <TouchArea
          role="link"
          onPress={openLinkCallback(WebURLS.CUSTOMER_SUPPORT)}
          testID="refund-modal-support"
        >
          <HitRoom />
          <LegacyFormattedMessage {...messages.customerSupport} type="a" color={colors.green.light} />
        </TouchArea>
      </Row>
    </ModalContentWrapper>
  );
}
