import { RouteNames } from '@/shared/navigation/routeNames';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';
import { HeaderBar } from './HeaderBar';
import type { HeaderOptions, HeaderScreen } from './headerTypes';
import { LogoButton } from './LogoButton';

interface TitleNavHeaderOptions extends Omit<HeaderOptions, 'leftIconName'> {
  title?: TextValue;
}

interface TitleNavHeaderProps extends HeaderScreen, TitleNavHeaderOptions {
  /** Shows the Varbo logo if there is no title. */
  logo?: boolean;
}

export function TitleNavHeader({ navigation, route, onBack, logo = false, ...props }: TitleNavHeaderProps) {
  'use no memo';
  const { title, ...options }: TitleNavHeaderOptions = { ...props, ...route?.params };
  const text = useTextValue(title);
  return (
    <HeaderBar
      {...options}
      navigation={navigation}
      route={route}
      onBack={onBack}
      middleWeight={4}
      testID="tab-header"
    >
      {text && (
        <StyledText type="Title3" center color={options.mode === 'dark' ? 'white' : 'slate'} role="heading">
          {text}
        </StyledText>
      )}
      {!text && logo && (
        <LogoButton
          navigation={navigation}
          isHome={route?.name === RouteNames.DASHBOARD}
          onPress={() => navigation?.navigate(RouteNames.DASHBOARD)}
        />
      )}
    </HeaderBar>
  );
}
