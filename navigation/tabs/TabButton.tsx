import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { TouchArea, type TouchAreaProps } from '@/shared/ui/controls/TouchArea';
import { Icon } from '@/shared/ui/icons/Icon';
import { Box } from '@/shared/ui/layout/Box';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import type { RootState } from '@/state/rootState';
import { type TabName, tabOf } from './tabs';

interface TabButtonProps extends TouchAreaProps {
  name: TabName;
  isFocused: boolean;
}

export function TabButton({ name, isFocused, ...button }: TabButtonProps) {
  const { label, icon, focusedIcon, hasNews } = tabOf(name);
  const isMarked = useSelector((state: RootState) => !isFocused && hasNews?.(state));
  const look = isFocused ? FOCUSED : BLURRED;
  return (
    <Tab role="tab" aria-selected={isFocused} {...button}>
      <Box>
        <Icon name={isFocused ? focusedIcon : icon} size={23} {...look} />
        {isMarked && <RedDot testID="tab-news" />}
      </Box>
      <FormattedMessage {...label} type="Caption" center mt="s" maxFontSizeMultiplier={1.4} />
    </Tab>
  );
}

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
