import type { ComponentProps } from 'react';
import type { ThemedColor } from '@/shared/theme/colors';
import { LogoMark, type LogoPosition } from '../icons/LogoMark';
import { ScreenBox } from './ScreenBox';

interface LogoBgScreenBoxProps extends ComponentProps<typeof ScreenBox> {
  logoColor?: ThemedColor;
  logoPosition?: LogoPosition;
  hideBackgroundLogo?: boolean;
}

/** A full screen with the brand's mark behind its content. */
export function LogoBgScreenBox({
  logoColor = { color: 'green', colorMode: 'dark' },
  logoPosition = 'middle',
  hideBackgroundLogo = false,
  children,
  ...screen
}: LogoBgScreenBoxProps) {
  return (
    <ScreenBox colorMode="dark" insetBottomEnabled ph="l" pb="l" expanded {...screen}>
      {!hideBackgroundLogo && <LogoMark position={logoPosition} {...logoColor} />}
      {children}
    </ScreenBox>
  );
}
