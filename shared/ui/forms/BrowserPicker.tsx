import { useImperativeHandle, useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { TouchArea } from '../controls/TouchArea';
import { Icon } from '../icons/Icon';
import { StyledText } from '../text/StyledText';
import { PickerSheet } from './PickerSheet';
import type { PickerProps } from './pickerTypes';

/** A list in a panel at the bottom of the screen, for the mouse and the keyboard. A choice closes it. */
export function BrowserPicker({ ref, items, value, onChange, label, testID }: PickerProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }), []);
  const close = () => setVisible(false);
  return (
    <PickerSheet label={label} visible={visible} onClose={close} testID={testID}>
      <Choices role="radiogroup" testID={`${testID}-picker`}>
        {items.map((item) => (
          <Choice
            key={item.value}
            role="radio"
            aria-checked={item.value === value}
            testID={`${testID}-item-${item.label}`}
            onPress={() => {
              onChange(item.value);
              close();
            }}
          >
            <StyledText type={item.value === value ? 'BodyBold' : 'Body'}>{item.label}</StyledText>
            {item.value === value && <Icon name="CheckFlat" color="forestGreen" size={20} />}
          </Choice>
        ))}
      </Choices>
    </PickerSheet>
  );
}

const Choices = styled(ScrollView)`
  max-height: 320px;
`;

const Choice = styled(TouchArea)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 44px;
  padding: 10px 16px;
`;
