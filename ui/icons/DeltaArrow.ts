import styled from 'styled-components/native';
import { Icon } from './Icon';

/** An arrow that shows whether a limit has gone up or down. */
export const DeltaArrow = styled(Icon).attrs({ name: 'UpwardsArrow', width: 8, height: 10 })<{
  $negative: boolean;
}>`
  ${({ $negative }) => $negative && 'transform: rotate(180deg);'}
`;
