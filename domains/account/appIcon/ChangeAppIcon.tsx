import { Image } from 'react-native';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { ListItem } from '@/ui/lists/ListItem';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { APP_ICON, APP_ICON_PICTURES, type AppIconKey } from './appIcons';
import { appIconMessages as messages } from './messages';
import { useAppIcon } from './useAppIcon';

const KEYS = Object.keys(APP_ICON) as AppIconKey[];

/** The icons that the app can have on the phone's home screen. */
export function ChangeAppIcon() {
  const { icon, choose } = useAppIcon();
  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox>
        <Box role="radiogroup">
          {KEYS.map((key) => {
            const isChosen = icon === APP_ICON[key];
            const testID = `change-app-icon-${key}`;
            return (
              <ListItem
                key={key}
                role="radio"
                aria-checked={isChosen}
                leftItem={<Image source={APP_ICON_PICTURES[key]} style={PICTURE} aria-hidden />}
                labelItem={<FormattedMessage {...messages[key]} expanded />}
                rightItem={
                  <RadioButton checked={isChosen} containerStyle={MARK} testID={`${testID}-checkbox`} />
                }
                bottomBorder
                onPress={() => choose(APP_ICON[key])}
                testID={testID}
              />
            );
          })}
        </Box>
      </ScrollableBox>
    </ScreenBox>
  );
}

const PICTURE = { width: 40, height: 40, marginLeft: 16, borderRadius: 10 };
const MARK = { marginRight: 24 };
