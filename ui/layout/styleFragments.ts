import { css } from 'styled-components/native';
import type { ColorMode } from '@/shared/theme/colors';

export const AbsoluteFillStyle = css`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  right: 0;
`;

export const BorderRadiusStyle = css`
  border-radius: 20px;
`;

/** For a sheet whose lower edge stays square. */
export const CardStyle = css`
  border-top-left-radius: 20px;
  border-top-right-radius: 20px;
`;

export const CenterContentStyle = css`
  justify-content: center;
  align-items: center;
`;

export const ShadowStyle = css`
  shadow-color: ${({ theme }) => theme.colors.slate};
  shadow-offset: 0px 4px;
  shadow-opacity: 0.1;
  shadow-radius: 10px;
  elevation: 4;
`;

export const TabShadowStyle = css`
  shadow-color: ${({ theme }) => theme.colors.black};
  shadow-offset: 0px 2px;
  shadow-opacity: 0.05;
  shadow-radius: 4px;
  elevation: 4;
`;

export interface SurfaceProps {
  /** Paints the surface of this mode: white or slate. Without it nothing is painted. */
  colorMode?: ColorMode;
}

export const ContainerBackgroundStyle = css<SurfaceProps>(
  ({ colorMode, theme }) =>
    colorMode && { backgroundColor: colorMode === 'light' ? theme.colors.white : theme.colors.slate },
);
