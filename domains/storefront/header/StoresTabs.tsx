import type { MessageDescriptor } from 'react-intl';
import styled from 'styled-components/native';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { colors } from '@/shared/theme/colors';
import { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { TouchArea } from '@/ui/controls/TouchArea';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useCurrentStorefront } from '../currentStorefront';
import { messages } from './messages';
import { SearchBar, type SearchBarProps } from './SearchBar';
import { StoreIcon } from './StoreIcon';

interface StoresTabsProps extends SearchBarProps {
  onSwitch: (store: StoresEnum) => void;
}

const IndicatorDimensions = { width: 250, height: 3, radius: 3 };
const TAB_WIDTH = IndicatorDimensions.width / 2;

/** Heads the storefront: the choice between its two lists, and the ways to find a shop in them. */
export function StoresTabs({ onSwitch, ...searchBar }: StoresTabsProps) {
  const hasTabs = useLDFlag(BooleanFlag.IN_STORE_STOREFRONT);
  return (
    <Box>
      {hasTabs && (
        <Box alignItems="center" mb="m" testID="stores-tabs">
          <Box horizontal mt="xs" role="tablist">
            <StoreTab
              store={StoresEnum.ONLINE}
              label={messages.online}
              onSwitch={onSwitch}
              testIDs={['online-tab-btn', 'icon-online', 'text-online']}
            />
            <StoreTab
              store={StoresEnum.INSTORE}
              label={messages.inStore}
              onSwitch={onSwitch}
              testIDs={['in-store-tab-btn', 'icon-in-store', 'text-in-store']}
            />
          </Box>
          <Indicator />
        </Box>
      )}
      <Box mb="s" mt={hasTabs ? undefined : 'l'}>
        <SearchBar {...searchBar} />
      </Box>
    </Box>
  );
}

interface StoreTabProps {
  store: StoresEnum;
  label: MessageDescriptor;
  onSwitch: (store: StoresEnum) => void;
  /** Of the tab, its icon and its label. */
  testIDs: [string, string, string];
}

function StoreTab({ store, label, onSwitch, testIDs }: StoreTabProps) {
  const isInFront = useCurrentStorefront() === store;
  const press = () => {
    onSwitch(store);
    mixpanelTrack(`${store}_storefront_pressed`);
  };
  return (
    <Tab role="tab" aria-selected={isInFront} onPress={press} testID={testIDs[0]}>
      <StoreIcon store={store} isInFront={isInFront} testID={testIDs[1]} />
      <FormattedMessage
        {...label}
        type={isInFront ? 'BodyBold' : 'Body'}
        ml="s"
        maxFontSizeMultiplier={1.4}
        testID={testIDs[2]}
      />
    </Tab>
  );
}

const Tab = styled(TouchArea)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  width: ${TAB_WIDTH}px;
  padding: 16px 0;
  border-top-left-radius: 10px;
  border-top-right-radius: 10px;
`;

function Indicator() {
  const place = useCurrentStorefront() === StoresEnum.INSTORE ? TAB_WIDTH : 0;
  const { width, height, radius } = IndicatorDimensions;
  return (
    <Box width={width} borderRadius={radius} overflow="hidden">
      <AnimatedBox
        width={TAB_WIDTH}
        height={height}
        borderRadius={radius}
        backgroundColor={colors.slate}
        style={{
          transform: [{ translateX: place }],
          transitionProperty: 'transform',
          transitionDuration: 150,
        }}
      />
    </Box>
  );
}
