import type { StackHeaderProps } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { NavHeader } from '@/shared/ui/headers/NavHeader';
import { TitleNavHeader } from '@/shared/ui/headers/TitleNavHeader';

/** The headers as the navigators set them: `options={{ header: logoHeader({ logo: true }) }}` */

type Look<Header extends typeof NavHeader | typeof TitleNavHeader> = Omit<
  ComponentProps<Header>,
  'navigation' | 'route'
>;

export const logoHeader =
  (look?: Look<typeof NavHeader>) =>
  ({ navigation }: StackHeaderProps) => <NavHeader navigation={navigation} {...look} />;

export const titleHeader =
  (look?: Look<typeof TitleNavHeader>) =>
  ({ navigation }: StackHeaderProps) => <TitleNavHeader navigation={navigation} {...look} />;

/** The route's parameters can change this one, its title included. */
export const routeTitleHeader = ({ navigation, route }: StackHeaderProps) => (
  <TitleNavHeader navigation={navigation} route={route} />
);
