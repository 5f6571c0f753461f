import { memo } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { RootState } from '@/state/rootState';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { type TabName, tabs } from './tabs';
import type { PressedTab } from './useTabPress';

interface TabButtonProps extends PressedTab {
  onPress: (tab: PressedTab) => void;
  onLongPress: (tab: PressedTab) => void;
}

/** Memoised, so that a change of tabs redraws only the two buttons that change. */
export const TabButton = memo(({ route, isFocused, onPress, onLongPress }: TabButtonProps) => {
  const { label, icon, focusedIcon, testID, hasNews } = tabs[route.name as TabName];
  const isMarked = useSelector((state: RootState) => !isFocused && hasNews?.(state));
  const look = isFocused ? FOCUSED : BLURRED;
  return (
    <Tab
      role="tab"
      aria-selected={isFocused}
      testID={testID}
      onPress={() => onPress({ route, isFocused })}
      onLongPress={() => onLongPress({ route, isFocused })}
    >
      <Box>
        <Icon name={isFocused ? focusedIcon : icon} size={23} {...look} />
        {isMarked && <RedDot testID="tab-news" />}
      </Box>
      <FormattedMessage
        {...label}
        type="Caption"
        center
        mt="s"
        maxFontSizeMultiplier={1.4}
        numberOfLines={1}
        adjustsFontSizeToFit
      />
    </Tab>
  );
});

const FOCUSED = { color: 'green', colorMode: 'dark' } as const;
const BLURRED = { color: 'slate' } as const;

const Tab = styled(TouchArea)`
  flex: 1;
  align-items: center;
`;

const RedDot = styled(Box)`
  position: absolute;
  left: 17%;
  bottom: 67.48%;
  width: 12px;
  height: 12px;
  border: 1px solid #ffffff;
  border-radius: 6px;
  background-color: #ff0000;
`;
