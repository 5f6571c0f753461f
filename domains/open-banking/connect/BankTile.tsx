import styled from 'styled-components/native';
import type { OpenBankingInstitution } from '@/state/settings/types';
import { TouchArea } from '@/ui/controls/TouchArea';
import { RemoteImage } from '@/ui/retailer/RemoteImage';

interface BankTileProps {
  bank: OpenBankingInstitution;
  onPress: () => void;
}

/** A bank to choose. It shows only the bank's logo. */
export function BankTile({ bank, onPress }: BankTileProps) {
  const uri = bank.media?.find(({ type }) => type === 'logo')?.source;
  return (
    <StyledBankLogoContainer onPress={onPress} aria-label={bank.name} testID="bank-logo-container">
      {uri && <StyledBankLogo source={{ uri }} resizeMode="contain" animated={false} loading="eager" />}
    </StyledBankLogoContainer>
  );
}

const StyledBankLogoContainer = styled(TouchArea)`
  height: 94px;
  margin: 0 8px 16px;
  padding: 16px;
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
  border-radius: 10px;
`;

const StyledBankLogo = styled(RemoteImage)`
  width: 100%;
  height: 60px;
`;
