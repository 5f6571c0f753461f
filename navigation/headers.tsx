import type { StackHeaderProps } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { NavHeader } from '@/ui/headers/NavHeader';
import { TitleNavHeader } from '@/ui/headers/TitleNavHeader';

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

/** As `titleHeader`, but the parameters of the route come first: its screen can change title and buttons. */
export const routeTitleHeader =
  (look?: Look<typeof TitleNavHeader>) =>
  ({ navigation, route }: StackHeaderProps) => (
    <TitleNavHeader navigation={navigation} route={route} {...look} />
  );
