/*
 * Shows boxes that are pressed as a whole, then rows that work as options. The boxes have empty
 * handlers. A press on a row stores its title, and on the next render each row compares its own
 * title with the stored one to find out whether it is active.
 */
import { useState } from 'react';
import { Icon } from '@/ui/icons/Icon';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FeedbackListItem } from '@/ui/lists/FeedbackListItem';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

/**
 * In the first pair of options the icon depends on the option and stays the same. In the second
 * pair it depends on the choice: pressing 'Vouchers' gives that row 'RadioButtonOn', and 'Online'
 * stops being active.
 */
export function PressablesSection() {
  // Both pairs of options share this value, so one of the four rows is active at a time. Their
  // titles must differ across both arrays, and the initial value must be spelled like one of them,
  // or no row would start as active.
  const [chosen, setChosen] = useState('Online');
  return (
    <>
      <Section title="Selectable boxes">
        <SelectableBox
          onPress={() => {}}
          p="m"
          borderRadius={12}
          borderWidth={1}
          borderColor="#F2F2F2"
          testID="card"
        >
          <StyledText type="BodyBold">A card</StyledText>
          <StyledText color="darkGrey">that is pressed as a whole</StyledText>
        </SelectableBox>
        <SelectableBox
          onPress={() => {}}
          colorMode="dark"
          p="m"
          borderRadius={12}
          iosFadeActiveOpacity
          testID="dark-card"
        >
          <StyledText color="white">On a dark surface, with a fading layer</StyledText>
        </SelectableBox>
        <SelectableBox onPress={() => {}} disabled p="m">
          <StyledText>Disabled</StyledText>
        </SelectableBox>
      </Section>
      <Section title="Options">
        {['Online', 'In-store'].map((option) => (
          <FeedbackListItem
            key={option}
            title={option}
            active={option === chosen}
            onPress={() => setChosen(option)}
            leftItem={<Icon name={option === 'Online' ? 'OnlineFilled' : 'InStoreFilled'} mr="s" />}
            titleType="BodyBold"
            justifyContent="flex-start"
            borderWidth={1}
            borderColor="#41AA85"
            borderRadius={10}
          />
        ))}
        {['Vouchers', 'Rewards'].map((option) => (
          <FeedbackListItem
            key={option}
            title={option}
            active={option === chosen}
            onPress={() => setChosen(option)}
            rightItem={
              <Icon name={option === chosen ? 'RadioButtonOn' : 'RadioButtonOff'} color="forestGreen" />
            }
          />
        ))}
      </Section>
    </>
  );
}
