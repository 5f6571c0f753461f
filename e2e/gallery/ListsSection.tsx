/*
 * Stacks rows of the list family in one column: option rows, profile rows, freely composed items
 * and an unordered list. There is no state here: presses do nothing and the radio button stays
 * checked.
 */
import { RadioButton } from '@/ui/controls/RadioButton';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { List } from '@/ui/lists/List';
import { UnorderedList } from '@/ui/lists/UnorderedList';
import { StyledText } from '@/ui/text/StyledText';

/**
 * Shared by the rows that take a press. The telephone row gets no `onPress`, so a row without a
 * handler can be compared with the e-mail row above it.
 */
const nothing = () => {};
const points = [
  { message: { id: 'gallery.first', defaultMessage: 'One code for each order' } },
  { message: { id: 'gallery.second', defaultMessage: 'Not valid with other offers' } },
];

/**
 * The row named "On a dark surface" is the one option row without a `colorMode`, so it shows the
 * component's default. The sub-category has no left item and is moved in by a `leftOffset` of 60
 * instead.
 */
export const ListsSection = () => (
  <Box>
    <List.OptionItem label="Settings" iconName="Cog" colorMode="light" onPress={nothing} bottomBorder />
    <List.OptionItem
      label="Linked cards"
      iconName="CreditCard"
      colorMode="light"
      onPress={nothing}
      bottomBorder
      badge
      isNew
    />
    <List.OptionItem
      label="Varbo card"
      iconName="VarboLogoV"
      colorMode="light"
      onPress={nothing}
      bottomBorder
    />
    <List.OptionItem label="Without an icon" colorMode="light" onPress={nothing} bottomBorder />
    <List.OptionItem label="On a dark surface" iconName="Bell" onPress={nothing} />
    <List.ProfileItem
      icon="Email"
      label="sam.green@example.com"
      colorMode="light"
      bottomBorder
      rightItem={<Icon name="Edit" size={18} mr="l" />}
      onPress={nothing}
    />
    <List.ProfileItem icon="Telephone" label="+44 7700 900123" colorMode="light" bottomBorder />
    <List.Item
      leftItem={<Icon name="ShoppingBag" />}
      labelItem={<StyledText>Chosen category</StyledText>}
      rightItem={<RadioButton checked containerStyle={{ marginRight: 24 }} />}
      active
      bottomBorder
      onPress={nothing}
    />
    <List.Item
      labelItem={<StyledText>Sub-category</StyledText>}
      leftOffset={60}
      bottomBorder
      onPress={nothing}
    />
    <Box p="m">
      <UnorderedList list={points} />
    </Box>
  </Box>
);
