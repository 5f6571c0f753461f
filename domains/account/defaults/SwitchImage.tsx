import styled from 'styled-components/native';
import { switchImage } from '@/shared/domain/images';

interface SwitchImageProps {
  width: number;
  height: number;
}

export const SwitchImage = styled.Image.attrs({
  source: switchImage,
  resizeMode: 'contain',
  'aria-hidden': true,
  testID: 'switch-image',
})<SwitchImageProps>`
  align-self: center;
  width: ${({ width }) => width}px;
  height: ${({ height }) => height}px;
  margin-top: ${({ theme }) => theme.spacing.px.m};
`;
