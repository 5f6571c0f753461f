import { View } from 'react-native';
import styled from 'styled-components/native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { InteractionEvent } from '@/shared/domain/tracking';
import type { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { PictureButton } from '@/ui/controls/PictureButton';
import { RetailerDisplayTag } from '@/ui/feedback/RetailerDisplayTag';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';
import { RetailerTag, RetailerTagType } from './RetailerTag';
import { useRetailerStorefrontCard } from './useRetailerStorefrontCard';

/** In points. */
export const CardDimensions = { width: 240, height: 130 };
const CardLogoDimensions = { width: 56, height: 56 };

interface StorefrontCardProps {
  retailer: Retailer;
  currentStore: StoresEnum;
  onPress: () => void;
  tracking: Partial<InteractionEvent>;
}

/** The card of a shop: its picture, logo and name, and small labels such as its rewards. */
export function StorefrontCard({ retailer, currentStore, onPress, tracking }: StorefrontCardProps) {
  const card = useRetailerStorefrontCard(retailer, currentStore);
  const hasVouchers = useLDFlag(BooleanFlag.VOUCHERS);
  const { companyName, tag, voucher } = card;
  return (
    <PictureButton onPress={onPress} tracking={tracking} testID="retailer-card">
      <Window>
        <Picture source={{ uri: card.retailerImage }} testID="storefront-card-image" />
        {tag && <RetailerDisplayTag {...tag} testID="display-tag" />}
        <LogoDisc>
          <Logo
            resizeMode="contain"
            source={{ uri: card.retailerLogo }}
            testID={`${companyName}-retailer-company-logo`}
          />
        </LogoDisc>
      </Window>
      <StyledText mt="s">{companyName}</StyledText>
      <RetailerTag
        type={RetailerTagType.FEE}
        title={messages.noFees}
        hidden={Boolean(card.feeValue)}
        testID={`${companyName}-no-fee-tag`}
      />
      <RetailerTag
        type={RetailerTagType.REWARDS}
        title={card.rewardsText}
        hidden={!card.showRewardsTag}
        testID={`${companyName}-dynamic-reward-value`}
      />
      <RetailerTag
        type={RetailerTagType.VOUCHER}
        title={voucher?.description}
        hidden={!hasVouchers || !card.showVouchersTag}
        testID={`${companyName}-retailer-voucher-description`}
      />
    </PictureButton>
  );
}

const Window = styled(View)`
  height: ${CardDimensions.height}px;
`;

const Picture = styled(RemoteImage)`
  position: absolute;
  width: 100%;
  height: 100%;
  border-radius: 16px;
`;

const LogoDisc = styled(View)`
  position: absolute;
  left: ${({ theme }) => theme.spacing.px.s};
  bottom: ${({ theme }) => theme.spacing.px.s};
  border-radius: 28px;
  background-color: ${({ theme }) => theme.colors.white};
  box-shadow: 0 5px 4px ${({ theme }) => theme.colors.slate}1A;
`;

const Logo = styled(RemoteImage)`
  width: ${CardLogoDimensions.width}px;
  height: ${CardLogoDimensions.height}px;
  border-radius: 28px;
`;
