import { useState } from 'react';
import { AnimatedSwitch } from '@/ui/controls/AnimatedSwitch';
import { Button, type ButtonVariant } from '@/ui/controls/Button';
import { Checkbox } from '@/ui/controls/Checkbox';
import { PillButton } from '@/ui/controls/PillButton';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Toggle } from '@/ui/controls/Toggle';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';

const variants: ButtonVariant[] = ['primary', 'secondary', 'tertiary', 'text'];
const nothing = () => {};
const switchLabels = {
  left: { id: 'gallery.daily', defaultMessage: 'Daily' },
  right: { id: 'gallery.weekly', defaultMessage: 'Weekly' },
};

export function ControlsSection() {
  const [isOn, setIsOn] = useState(true);
  const [isChosen, setIsChosen] = useState(false);
  const [filter, setFilter] = useState('All');
  return (
    <Box gap={12}>
      {variants.map((variant) => (
        <Box key={variant} horizontal gap={12}>
          <Box flex={1}>
            <Button variant={variant} title={`Pay ${variant}`} onPress={nothing} />
          </Box>
          <Box flex={1}>
            <Button variant={variant} title="Disabled" disabled />
          </Box>
        </Box>
      ))}
      <Button title="Loading" activity onPress={nothing} />
      <Button
        title="A button whose label is so long that it does not fit on one line of a small phone"
        onPress={nothing}
      />
      <Button
        variant="secondary"
        title="Add a card"
        iconLeft={<Icon name="CreditCard" color="forestGreen" size={20} />}
        iconRight={<Icon name="ChevronRight" color="forestGreen" height={14} />}
        onPress={nothing}
      />
      <Box horizontal centered flexWrap="wrap" gap={16}>
        <Toggle value={isOn} onValueChange={setIsOn} accessibilityLabel="Auto billing" />
        <Toggle value={!isOn} onValueChange={(value) => setIsOn(!value)} accessibilityLabel="Other" />
        <Toggle value onValueChange={nothing} disabled accessibilityLabel="Disabled and on" />
        <Toggle value={false} onValueChange={nothing} disabled accessibilityLabel="Disabled and off" />
        <Toggle value />
      </Box>
      <ToggleButton
        title="Rewards balance 820 points"
        description="Discount your next purchase."
        icon={<Icon name="Rewards" />}
        value={isOn}
        onValueChange={setIsOn}
      />
      <Box horizontal centered flexWrap="wrap" gap={16}>
        <AnimatedSwitch value={isOn} onValueChange={setIsOn} accessibilityLabel="On or off" />
        <AnimatedSwitch
          value={isOn}
          onValueChange={setIsOn}
          standard={false}
          size={{ width: 152, height: 32 }}
          thumbPadding={8}
          border
          shadow
          label={switchLabels}
        />
      </Box>
      <Box horizontal centered flexWrap="wrap" gap={16}>
        <RadioButton checked={isChosen} onChange={setIsChosen} accessibilityLabel="Agree" touchFeedback />
        <RadioButton
          checked={!isChosen}
          onChange={(value) => setIsChosen(!value)}
          accessibilityLabel="Other"
        />
        <RadioButton checked disabled onChange={nothing} accessibilityLabel="Disabled" />
        <RadioButton
          variant="square"
          checked={isChosen}
          onChange={setIsChosen}
          accessibilityLabel="Agree in a square"
        />
        <RadioButton
          variant="square"
          checked
          disabled
          onChange={nothing}
          accessibilityLabel="Disabled square"
        />
        <Checkbox checked checkedColor="forestGreen" />
        <Checkbox />
        <TouchableIcon iconName="Info" colorMode="light" accessibilityLabel="Info" onPress={nothing} />
        <TouchableIcon
          iconName="Close"
          size={14}
          colorMode="light"
          accessibilityLabel="Close"
          onPress={nothing}
        />
      </Box>
      <Box horizontal flexWrap="wrap" gap={8}>
        {['All', 'Upcoming', 'Completed', 'Refunded'].map((title) => (
          <PillButton
            key={title}
            title={title}
            colorMode="light"
            border
            borderWidth={1}
            selected={title === filter}
            onPress={() => setFilter(title)}
          />
        ))}
      </Box>
      <Box horizontal flexWrap="wrap" gap={8} alignItems="center">
        {(['tiny', 'small', 'medium', 'big'] as const).map((size) => (
          <PillButton key={size} title={size} size={size} border onPress={nothing} />
        ))}
        <PillButton
          title="Filter"
          size="medium"
          border
          icon={<Icon name="Filter" color="forestGreen" size={14} />}
          iconName="ChevronDown"
          iconProps={{ size: 10, color: 'forestGreen', ml: 's' }}
          onPress={nothing}
        />
      </Box>
    </Box>
  );
}
