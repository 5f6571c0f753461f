import type { StackHeaderProps } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { NavHeader } from '@/ui/headers/NavHeader';
import { TitleNavHeader } from '@/ui/headers/TitleNavHeader';

/** Headers for the options of a navigator or a screen: `options={{ header: logoHeader({ logo: true }) }}` */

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

/** Like `titleHeader`, but the route's parameters override `look`: a screen can change its own title and buttons. */
export const routeTitleHeader =
  (look?: Look<typeof TitleNavHeader>) =>
  ({ navigation, route }: StackHeaderProps) => (
    <TitleNavHeader navigation={navigation} route={route} {...look} />
  );
