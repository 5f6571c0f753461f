import { View } from 'react-native';
import styled from 'styled-components/native';
import { APP_COLORS } from '@/shared/theme/legacyPalette';

/** The mark of an instalment whose status has no icon of its own. */
export const CheckInactive = styled(View)`
  width: 16px;
  height: 16px;
  border-radius: 8px;
  border: 1px solid ${APP_COLORS.gray4};
  background-color: ${APP_COLORS.white};
`;
