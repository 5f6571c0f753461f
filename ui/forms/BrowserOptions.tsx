import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ViewProps } from 'react-native';
import styled from 'styled-components/native';
import { innerFocusRing } from '../controls/focusRing';
import { TouchArea } from '../controls/TouchArea';
import { Icon } from '../icons/Icon';
import { StyledText } from '../text/StyledText';
import type { PickerProps } from './pickerTypes';

/** A list of options. The focus begins at the chosen one, arrows and letters move it, and Enter chooses. */
export function BrowserOptions({ items, value, onChange, label, testID }: Omit<PickerProps, 'ref'>) {
  const list = useRef<ScrollViewInstance>(null);
  const start = items.find((item) => item.value === value) ?? items[0];

  useEffect(() => {
    const option = optionsOf(list.current).find(({ tabIndex }) => tabIndex === 0);
    // Without `preventScroll` the browser would scroll the whole app towards a sheet that is still on its way up.
    option?.focus({ preventScroll: true });
    list.current?.scrollTo({ y: (option?.offsetTop ?? 0) - MIDDLE, animated: false });
  }, []);

  return (
    <Options
      ref={list}
      role="radiogroup"
      aria-label={label}
      onKeyDown={moveByKeyboard}
      testID={`${testID}-picker`}
    >
      {items.map((item) => (
        <Option
          key={item.value}
          role="radio"
          aria-checked={item.value === value}
          tabIndex={item === start ? 0 : -1}
          testID={`${testID}-item-${item.label}`}
          onPress={() => onChange(item.value)}
        >
          <StyledText type={item.value === value ? 'BodyBold' : 'Body'}>{item.label}</StyledText>
          {item.value === value && <Icon name="CheckFlat" color="forestGreen" size={20} />}
        </Option>
      ))}
    </Options>
  );
}

const HEIGHT = 320;
const MIDDLE = (HEIGHT - 44) / 2;

const optionsOf = (list: unknown) => [...(list as HTMLElement).querySelectorAll<HTMLElement>('[role=radio]')];

const STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** A letter goes to the next option that begins with it. */
const moveByKeyboard: ViewProps['onKeyDown'] = (event) => {
  const { key } = event.nativeEvent;
  const options = optionsOf(event.currentTarget);
  const focused = options.findIndex((option) => option.matches(':focus'));
  const step = STEPS[key];
  const next = step
    ? options[focused + step]
    : [...options.slice(focused + 1), ...options.slice(0, focused)].find((option) =>
        option.textContent.toLowerCase().startsWith(key.toLowerCase()),
      );
  if (!next) return;
  event.preventDefault();
  next.focus();
};

const Options = styled(ScrollView)`
  max-height: ${HEIGHT}px;
`;

const Option = styled(TouchArea)`
  ${innerFocusRing}
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 44px;
  padding: 10px 16px;
`;
