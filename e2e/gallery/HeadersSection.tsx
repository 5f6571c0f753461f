/*
 * Renders the two header components in several variants in one column. Each gets the same
 * hand-made navigation object in place of one from a navigator.
 */
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { NavHeader } from '@/ui/headers/NavHeader';
import { TitleNavHeader } from '@/ui/headers/TitleNavHeader';
import { Box } from '@/ui/layout/Box';

/**
 * Says that going back is possible, while `goBack` and `navigate` do nothing, so calling them
 * leaves the gallery where it is.
 */
const navigation = {
  canGoBack: () => true,
  goBack: () => {},
  navigate: () => {},
  getState: () => ({ routeNames: ['Dashboard'] }),
  getParent: () => undefined,
};
/**
 * Spread first in each header, so a prop written after it wins over one of the same name.
 */
const screen = { navigation, route: { name: 'SignIn' }, insetsDisabled: true };

export const HeadersSection = () => (
  <Box gap={12}>
    <NavHeader {...screen} logo right="menu" />
    <NavHeader {...screen} logo right="close" mode="dark" />
    <NavHeader {...screen} logo mode="dark" right="menu" />
    <TitleNavHeader {...screen} title="Payment details" right="close" />
    <TitleNavHeader
      {...screen}
      title="A title that is too long for one line"
      right={<TouchableIcon iconName="HelpUnfilled" colorMode="light" accessibilityLabel="Help" />}
    />
    <TitleNavHeader {...screen} logo />
  </Box>
);
