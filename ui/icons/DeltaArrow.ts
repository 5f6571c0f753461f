import styled from 'styled-components/native';
import { Icon } from './Icon';

/** Which way a limit has moved. */
export const DeltaArrow = styled(Icon).attrs({ name: 'UpwardsArrow', width: 8, height: 10 })<{
  $negative: boolean;
}>`
  ${({ $negative }) => $negative && 'transform: rotate(180deg);'}
`;
